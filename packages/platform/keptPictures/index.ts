import { Directory, File, Paths } from 'expo-file-system'
import { captureException } from '../crashReporter'
import { seal, unseal } from '../encryptedStorage/sealing'
import type { KeptPictures } from './types'

// The camera and the photo library put a picture into a cache, which the system may empty. So there is an encrypted copy
// among the documents: those last, but they also get into backups.

const FOLDER = 'unsent-pictures'
const SEALED = '.sealed'

const folderOf = (owner: string) => new Directory(Paths.document, FOLDER, owner)
const nameOf = (uri: string) => new File(uri).name
const entriesOf = (folder: Directory) => (folder.exists ? folder.list() : [])

/** A full or broken device mustn't keep anybody from sending a picture now. */
const attempt = async <Value>(work: () => Promise<Value>, otherwise: Value) => {
  try {
    return await work()
  } catch (error) {
    captureException(error)
    return otherwise
  }
}

let latest: Promise<unknown> = Promise.resolve()

/** Starts when everything before it is done. */
const inTurn = <Value>(work: () => Promise<Value>, otherwise: Value) => {
  const result = latest.then(() => attempt(work, otherwise))
  latest = result
  return result
}

export const fetchPicture: KeptPictures['fetchPicture'] = url =>
  attempt(async () => {
    const file = new File(Paths.cache, `${Date.now()}.jpg`)
    return (await File.downloadFileAsync(url, file)).uri
  }, undefined)

export const keepPicture: KeptPictures['keepPicture'] = (owner, uri) =>
  inTurn(async () => {
    const folder = folderOf(owner)
    folder.create({ intermediates: true, idempotent: true })
    const picture = new File(uri)
    const sealed = await seal(await picture.bytes())
    new File(folder, picture.name + SEALED).write(await sealed.combined())
  }, undefined)

export const forgetPicture: KeptPictures['forgetPicture'] = (owner, uri) =>
  inTurn(async () => {
    for (const file of [new File(uri), new File(folderOf(owner), nameOf(uri) + SEALED)])
      if (file.exists) file.delete()
  }, undefined)

/** Gives where the picture can be read. */
const open = async (owner: string, uri: string) => {
  if (new File(uri).exists) return uri
  const sealed = new File(folderOf(owner), nameOf(uri) + SEALED)
  if (!sealed.exists) return undefined
  const cache = new Directory(Paths.cache, FOLDER)
  cache.create({ intermediates: true, idempotent: true })
  const picture = new File(cache, nameOf(uri))
  picture.write(await unseal(await sealed.bytes()))
  return picture.uri
}

export const restorePictures: KeptPictures['restorePictures'] = (owner, uris) =>
  inTurn(
    async () => {
      const names = uris.map(nameOf)
      const copies = [folderOf(owner), new Directory(Paths.cache, FOLDER)].flatMap(entriesOf)
      for (const copy of copies) if (!names.includes(copy.name.replace(SEALED, ''))) copy.delete()
      return Promise.all(uris.map(uri => attempt(() => open(owner, uri), undefined)))
    },
    uris.map(() => undefined),
  )
