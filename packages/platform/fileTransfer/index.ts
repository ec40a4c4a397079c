import { Directory, Paths } from 'expo-file-system'

/** Deletes the files that were downloaded under this id. */
export const disposeTransferSession = async (id: string): Promise<void> => {
  const folder = new Directory(Paths.cache, id)
  if (folder.exists) folder.delete()
}
