import type { FileWindow } from './types'

/** Opens a window for a file. Returns undefined on phones, where an app has no windows. */
export const openFileWindow = (_title: string): FileWindow | undefined => undefined
