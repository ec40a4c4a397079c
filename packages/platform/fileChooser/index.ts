import type { FileChooserOptions } from './types'

/** Only web pages take files. */
export const chooseFile = (_options: FileChooserOptions) => Promise.resolve<File | undefined>(undefined)
