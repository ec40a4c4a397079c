import type { CardFormLibrary, LibrarySource } from './types'

export type { CardFormLibrary, LibrarySource } from './types'

/** Always rejects: only web pages show the card form. */
export const loadCardFormLibrary = async (_source: LibrarySource): Promise<CardFormLibrary> => {
  throw new Error('A phone shows no card form')
}
