import { launchCamera, launchImageLibrary } from 'react-native-image-picker'
import type { CameraOptions, LibraryOptions, PickedPictures } from './types'

export type { CameraOptions, LibraryOptions, PickedPictures } from './types'

/** Opens the camera. Ask for the permission first. */
export const takePicture = (options: CameraOptions): Promise<PickedPictures> => launchCamera(options)

/** Opens the photo library. Ask for the permission first. */
export const choosePictures = async (options: LibraryOptions): Promise<PickedPictures> => {
  const picked = await launchImageLibrary(options)
  // A photo that the phone can't get out of the cloud comes as if nothing were wrong, but its file is missing or empty.
  return picked.assets?.some(({ fileSize }) => !fileSize)
    ? { errorCode: 'others', errorMessage: 'The picture has no content' }
    : picked
}
