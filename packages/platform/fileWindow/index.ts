import type { FileWindow } from './types'

/** Only web pages open windows. */
export const openFileWindow = (_title: string): FileWindow | undefined => undefined
