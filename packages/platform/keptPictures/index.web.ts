import type { KeptPictures } from './types'

/** The pictures of each person. They are in the memory of the page, and end with it. */
const kept = new Map<string, string>()

export const keepPicture: KeptPictures['keepPicture'] = (owner, uri) => {
  kept.set(uri, owner)
  return uri
}

export const forgetPicture: KeptPictures['forgetPicture'] = uri => {
  if (kept.delete(uri)) URL.revokeObjectURL(uri)
}

export const restorePictures: KeptPictures['restorePictures'] = (owner, uris) => {
  for (const [uri, of] of kept) if (of === owner && !uris.includes(uri)) forgetPicture(uri)
  return uris.map(uri => (kept.get(uri) === owner ? uri : undefined))
}
