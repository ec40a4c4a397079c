import { Directory, File, Paths } from 'expo-file-system'
import { startActivityAsync } from 'expo-intent-launcher'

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

/**
 * Downloads a file into the folder that `disposeTransferSession` deletes. Gives where it lies. If the server refuses it,
 * the error has the `status` of the answer.
 */
export const downloadFile = async (address: string, sessionId: string, headers: Record<string, string>) => {
  const folder = new Directory(Paths.cache, sessionId)
  folder.create({ intermediates: true, idempotent: true })
  const file = new File(folder, nameOf(address))
  try {
    return (await File.downloadFileAsync(address, file, { headers, idempotent: true })).uri
  } catch (error) {
    throw withStatus(error)
  }
}

/** Opens a file of the app in another one that knows its type. Only Android can. */
export const openFile = async (uri: string, type: string): Promise<void> => {
  await startActivityAsync('android.intent.action.VIEW', {
    data: new File(uri).contentUri,
    type,
    flags: MAY_READ,
  })
}
