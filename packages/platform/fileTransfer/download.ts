import { Directory, File, Paths } from 'expo-file-system'
import { startActivityAsync } from 'expo-intent-launcher'
import { Share } from 'react-native'
import { isAndroid } from '../name'
import type { DownloadFile } from './types'

const MAY_READ = 1

/** The name in an address, without anything that could lead to another folder. */
const nameOf = (address: string) =>
  new URL(address).pathname
    .split('/')
    .at(-1)!
    .replace(/(%..|[^\w.-])+/g, '_')
    .replace(/^\.*/, '') || 'download'

/** The library tells the status of an answer only in its text. */
const withStatus = (error: unknown) => {
  const status = /status:? (\d+)/.exec(String(error))?.[1]
  return status
    ? Object.assign(new Error('The download was refused', { cause: error }), { status: Number(status) })
    : error
}

const openFile = async ({ uri, contentUri }: File, type: string) => {
  if (isAndroid())
    await startActivityAsync('android.intent.action.VIEW', { data: contentUri, type, flags: MAY_READ })
  // An iPhone shows the file, and offers to save, print or send it.
  else await Share.share({ url: uri })
}

export const downloadFile: DownloadFile = async (address, sessionId, headers, name = nameOf(address)) => {
  const folder = new Directory(Paths.cache, sessionId)
  folder.create({ intermediates: true, idempotent: true })
  try {
    const options = { headers, idempotent: true }
    const file = await File.downloadFileAsync(address, new File(folder, name), options)
    return { open: type => openFile(file, type) }
  } catch (error) {
    throw withStatus(error)
  }
}
