import { launchCamera, launchImageLibrary } from 'react-native-image-picker'
import type { CameraOptions, LibraryOptions, PickedPictures } from './types'

export type { CameraOptions, LibraryOptions, PickedPictures } from './types'

/** Opens the camera. Ask for the permission first. */
export const takePicture = (options: CameraOptions): Promise<PickedPictures> => launchCamera(options)

/** Opens the photo library. Ask for the permission first. */
export const choosePictures = (options: LibraryOptions): Promise<PickedPictures> =>
  launchImageLibrary(options)
