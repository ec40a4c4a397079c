// Unsent pictures in a browser. The address of a picture that the person has chosen begins with "blob:", and its content is in the
// memory of the page. Nothing has to be copied there, and nothing survives a reload.

import type { KeptPictures } from './types'

/** The owner of each picture, by its address. */
const owners = new Map<string, string>()

/** Returns the address on the website as it is: the browser downloads the picture when it's sent again. */
export const downloadPicture: KeptPictures['downloadPicture'] = async url => url

export const savePictureCopy: KeptPictures['savePictureCopy'] = async (owner, uri) => {
  owners.set(uri, owner)
}

export const deletePicture: KeptPictures['deletePicture'] = async (_owner, uri) => {
  if (owners.delete(uri)) URL.revokeObjectURL(uri)
}

export const restorePicturesAndCleanUp: KeptPictures['restorePicturesAndCleanUp'] = async (owner, uris) => {
  for (const [uri, ownerOfPicture] of owners)
    if (ownerOfPicture === owner && !uris.includes(uri)) void deletePicture(owner, uri)
  return uris.map(uri => (owners.get(uri) === owner ? uri : undefined))
}
