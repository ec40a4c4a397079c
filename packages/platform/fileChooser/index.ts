import type { FileChooserOptions } from './types'

/** Resolves to undefined on phones, where only pictures can be chosen (../pictures). */
export const chooseFile = (_options: FileChooserOptions) => Promise.resolve<File | undefined>(undefined)
