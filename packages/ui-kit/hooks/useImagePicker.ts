import {
  type CameraOptions,
  choosePicture,
  type LibraryOptions,
  type PickedPictures,
  takePicture,
} from '@zelto/platform/pictures'
import { type KitMessage } from '../intl/kitMessage'
import { IMAGE_PICKER_MESSAGES as MESSAGES } from './imagePickerMessages'
import { useCameraPermissions, usePhotoLibraryPermissions } from './permissions'
import { useAlert } from './useAlert'

const shared = { mediaType: 'photo', quality: 0.6, maxWidth: 1000, maxHeight: 1000 } as const
export const imageLibraryOptions: LibraryOptions = { ...shared, selectionLimit: 1 }
export const cameraOptions: CameraOptions = { ...shared, saveToPhotos: true }

type Assets = NonNullable<PickedPictures['assets']>

/** Opens the camera or the photo library once the person has allowed it. The callback gets the picture, if there is one. */
export const useImagePicker = (onPick: (assets: Assets) => void) => {
  const { alert } = useAlert()
  const { requestCameraPermissions } = useCameraPermissions()
  const { requestPhotoLibraryPermissions } = usePhotoLibraryPermissions()

  const finish = ({ assets, errorCode }: PickedPictures, error: KitMessage) => {
    if (assets?.length) onPick(assets)
    else if (errorCode) alert(MESSAGES.error, error)
  }
  const openCamera = async () => {
    if (await requestCameraPermissions()) finish(await takePicture(cameraOptions), MESSAGES.cameraError)
  }
  const openPhotoLibrary = async () => {
    if (await requestPhotoLibraryPermissions())
      finish(await choosePicture(imageLibraryOptions), MESSAGES.libraryError)
  }
  /** Lets the person choose between the two. Resolves when the flow is over. */
  const openImagePicker = () =>
    new Promise<void>(resolve => {
      const run = (open: () => Promise<void>) => () => void open().finally(resolve)
      alert(MESSAGES.uploadImage, MESSAGES.selectImage, [
        { text: MESSAGES.takePicture, style: 'default', onPress: run(openCamera) },
        { text: MESSAGES.uploadFromLibrary, onPress: run(openPhotoLibrary) },
        { text: MESSAGES.cancel, style: 'cancel', onPress: resolve },
      ])
    })
  return { openCamera, openPhotoLibrary, openImagePicker }
}
