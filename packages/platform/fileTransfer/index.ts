import { Directory, File, Paths } from 'expo-file-system'

/** Deletes the files that were downloaded under this id. */
export const disposeTransferSession = async (id: string): Promise<void> => {
  const folder = new Directory(Paths.cache, id)
  if (folder.exists) folder.delete()
}

/** Adds a file of the device to a form, under the given name and type. */
export const appendFile = async (form: FormData, field: string, uri: string, name: string, type: string) => {
  // `fetch` sends what has a function `bytes`. It refuses React Native's own form, a record with the `uri`.
  const part = { name, type, bytes: () => new File(uri).bytes() }
  form.append(field, part as unknown as Blob)
}
