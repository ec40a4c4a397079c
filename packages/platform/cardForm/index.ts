import type { CardFormLibrary, LibrarySource } from './types'

export type { CardFormLibrary, LibrarySource } from './types'

/** Only web pages show the form. */
export const loadCardFormLibrary = async (_source: LibrarySource): Promise<CardFormLibrary> => {
  throw new Error('A phone shows no card form')
}
