import type { AskPermission } from './types'

export type { PermissionAnswer } from './types'

/** The browser asks by itself when a page uses something. */
export const askPermission: AskPermission = async () => 'granted'

/** The blood meter of the browser is simulated. */
export const askForMeterAccess = async () => 'granted'

/** A page can't open the settings of the browser. */
export const openAppSettings = async () => {}
