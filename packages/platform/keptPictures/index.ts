import { Directory, File, Paths } from 'expo-file-system'
import { captureException } from '../crashReporter'
import type { KeptPictures } from './types'

// The system may delete what the camera and the photo library have given, which lies in a cache.
const folderOf = (owner: string) => new Directory(Paths.document, 'unsent-pictures', owner)

/** A full or broken device mustn't keep anybody from sending a picture now. */
const attempt = <Value>(work: () => Value, otherwise: Value) => {
  try {
    return work()
  } catch (error) {
    captureException(error)
    return otherwise
  }
}

export const keepPicture: KeptPictures['keepPicture'] = (owner, uri) =>
  attempt(() => {
    const folder = folderOf(owner)
    folder.create({ intermediates: true, idempotent: true })
    const copy = new File(folder, `${Date.now()}-${Math.random().toString(36).slice(2)}.jpg`)
    new File(uri).copySync(copy)
    return copy.uri
  }, uri)

export const forgetPicture: KeptPictures['forgetPicture'] = uri =>
  attempt(() => {
    const file = new File(uri)
    if (file.exists) file.delete()
  }, undefined)

const nameOf = (uri: string) => uri.split('/').at(-1)!

export const restorePictures: KeptPictures['restorePictures'] = (owner, uris) =>
  attempt(
    () => {
      const folder = folderOf(owner)
      const files = folder.exists ? folder.list() : []
      const names = uris.map(nameOf)
      for (const file of files) if (!names.includes(nameOf(file.uri))) file.delete()
      // An update of the app moves its folders, so only the names stay.
      return names.map(name => files.find(({ uri }) => nameOf(uri) === name)?.uri)
    },
    uris.map(() => undefined),
  )
