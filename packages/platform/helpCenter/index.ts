import { captureException } from '../crashReporter'
import { nativeModule } from './nativeModule'
import type { HelpCenterSettings, HelpCenterUser } from './types'

/** Nobody waits for these calls, so their errors only go to the crash reporter. */
const reportError = (call: Promise<void> | undefined) => void call?.catch(captureException)

/** Connects the app with the external help centre. Does nothing in a build without its native module. */
export const startHelpCenter = (settings: HelpCenterSettings) => reportError(nativeModule()?.start(settings))

/** Sets the person in whose name tickets are sent. Call it without one after a logout. */
export const identifyHelpCenterUser = (user?: HelpCenterUser) =>
  reportError(nativeModule()?.identify(user ?? null))
