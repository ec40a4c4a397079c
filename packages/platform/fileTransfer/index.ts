import { Directory, File, Paths } from 'expo-file-system'

/** Deletes all files that `downloadFile` has downloaded with this id. */
export const disposeTransferSession = async (id: string): Promise<void> => {
  const folder = new Directory(Paths.cache, id)
  if (folder.exists) folder.delete()
}

/** Returns the content of a file of the phone, as `fetch` takes it. */
export const readFile = (uri: string): Promise<BodyInit> => new File(uri).bytes()

/** Adds a file of the phone to a form, with the given name and type. */
export const appendFile = async (form: FormData, field: string, uri: string, name: string, type: string) => {
  // Expo's `fetch` reads a part by its function `bytes`. A part with a `uri`, as React Native has it, is refused.
  const part = { name, type, bytes: () => readFile(uri) }
  form.append(field, part as unknown as Blob)
}
