import { Directory, File, Paths } from 'expo-file-system'
import { startActivityAsync } from 'expo-intent-launcher'
import { Share } from 'react-native'
import { isAndroid } from '../name'
import type { DownloadFile } from './types'

/** Android's constant of this name. Without it, the other app couldn't read the file. */
const FLAG_GRANT_READ_URI_PERMISSION = 1

/** The last part of an address, without characters that could lead to another folder. */
const getFileName = (address: string) => {
  const lastPart = new URL(address).pathname.split('/').at(-1)!
  const safeName = lastPart.replace(/(%..|[^\w.-])+/g, '_').replace(/^\.*/, '')
  return safeName || 'download'
}

/**
 * If the server has refused the download, returns an error with the HTTP `status`. expo-file-system only has it in a
 * text, "response has status: 404"; a test makes sure that an update of the library keeps that.
 */
const withStatus = (error: unknown) => {
  const status = /status:? (\d+)/.exec(String(error))?.[1]
  if (!status) return error
  return Object.assign(new Error('The download was refused', { cause: error }), { status: Number(status) })
}

const openFile = async ({ uri, contentUri }: File, type: string) => {
  if (isAndroid()) {
    const flags = FLAG_GRANT_READ_URI_PERMISSION
    await startActivityAsync('android.intent.action.VIEW', { data: contentUri, type, flags })
  } else {
    // An iPhone shows the file, and offers to save, print or send it.
    await Share.share({ url: uri })
  }
}

/** Downloads a file into the session's folder in the app's cache, which `disposeTransferSession` deletes. */
export const downloadFile: DownloadFile = async ({ address, sessionId, headers, name }) => {
  const folder = new Directory(Paths.cache, sessionId)
  folder.create({ intermediates: true, idempotent: true })
  const target = new File(folder, name ?? getFileName(address))
  try {
    // An older file of the same name is replaced.
    const file = await File.downloadFileAsync(address, target, { headers, idempotent: true })
    return { open: type => openFile(file, type) }
  } catch (error) {
    throw withStatus(error)
  }
}
