import { Directory, Paths } from 'expo-file-system'

/** Deletes what was downloaded under this name. */
export const disposeTransferSession = async (id: string): Promise<void> => {
  const folder = new Directory(Paths.cache, id)
  if (folder.exists) folder.delete()
}
