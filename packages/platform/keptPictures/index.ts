// Unsent pictures on a phone. New photos are in a cache, which the system may empty. Their copies are among the app's documents,
// which it never deletes. But documents are part of the phone's backups, so the copies are encrypted.

import { Directory, File, Paths } from 'expo-file-system'
import { captureException } from '../crashReporter'
import { seal, unseal } from '../encryptedStorage/sealing'
import type { KeptPictures } from './types'

const FOLDER = 'unsent-pictures'
const COPY_ENDING = '.sealed'

const copiesOf = (owner: string) => new Directory(Paths.document, FOLDER, owner)
const nameOf = (uri: string) => new File(uri).name
const copyOf = (owner: string, uri: string) => new File(copiesOf(owner), nameOf(uri) + COPY_ENDING)

/** Pictures that were decrypted to be read. */
const decryptedPictures = () => new Directory(Paths.cache, FOLDER)

/** Returns undefined if the task fails, and reports the error. No caller has to stop for it: a picture can be sent without its copy. */
const orUndefined = async <Value>(task: () => Promise<Value>) => {
  try {
    return await task()
  } catch (error) {
    captureException(error)
    return undefined
  }
}

let lastTask: Promise<unknown> = Promise.resolve()

/** Starts the task when all earlier ones have ended, so that none deletes the files of another. */
const enqueue = <Value>(task: () => Promise<Value>) => {
  const result = lastTask.then(() => orUndefined(task))
  lastTask = result
  return result
}

let downloadCount = 0

export const downloadPicture: KeptPictures['downloadPicture'] = url =>
  orUndefined(async () => {
    // The time alone could be the same for two downloads, and the count for two runs of the app.
    const file = new File(Paths.cache, `${Date.now()}-${downloadCount++}.jpg`)
    return (await File.downloadFileAsync(url, file)).uri
  })

export const savePictureCopy: KeptPictures['savePictureCopy'] = (owner, uri) =>
  enqueue(async () => {
    copiesOf(owner).create({ intermediates: true, idempotent: true })
    const encrypted = await seal(await new File(uri).bytes())
    await copyOf(owner, uri).write(await encrypted.combined())
  })

export const deletePicture: KeptPictures['deletePicture'] = (owner, uri) =>
  enqueue(async () => {
    for (const file of [new File(uri), copyOf(owner, uri)]) if (file.exists) file.delete()
  })

/** Returns where the picture can be read: at its own address, or else in a decrypted copy. */
const restorePicture = async (owner: string, uri: string) => {
  if (new File(uri).exists) return uri
  const copy = copyOf(owner, uri)
  if (!copy.exists) return undefined
  decryptedPictures().create({ intermediates: true, idempotent: true })
  const picture = new File(decryptedPictures(), nameOf(uri))
  await picture.write(await unseal(await copy.bytes()))
  return picture.uri
}

export const restorePicturesAndCleanUp: KeptPictures['restorePicturesAndCleanUp'] = async (owner, uris) => {
  const restored = await enqueue(async () => {
    const neededNames = uris.map(nameOf)
    for (const folder of [copiesOf(owner), decryptedPictures()])
      for (const file of folder.exists ? folder.list() : [])
        if (!neededNames.includes(file.name.replace(COPY_ENDING, ''))) file.delete()
    return Promise.all(uris.map(uri => orUndefined(() => restorePicture(owner, uri))))
  })
  return restored ?? uris.map(() => undefined)
}
