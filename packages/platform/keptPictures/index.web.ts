import type { KeptPictures } from './types'

/** The pictures of each person. They are in the memory of the page, and end with it. */
const kept = new Map<string, string>()

/** A browser reads the picture from there once it is sent. */
export const fetchPicture: KeptPictures['fetchPicture'] = async url => url

export const keepPicture: KeptPictures['keepPicture'] = async (owner, uri) => void kept.set(uri, owner)

export const forgetPicture: KeptPictures['forgetPicture'] = async (_owner, uri) => {
  if (kept.delete(uri)) URL.revokeObjectURL(uri)
}

export const restorePictures: KeptPictures['restorePictures'] = async (owner, uris) => {
  for (const [uri, of] of kept) if (of === owner && !uris.includes(uri)) void forgetPicture(owner, uri)
  return uris.map(uri => (kept.get(uri) === owner ? uri : undefined))
}
