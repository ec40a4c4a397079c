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

const sharedOptions = { mediaType: 'photo', quality: 0.6, maxWidth: 1000, maxHeight: 1000 } as const
export const imageLibraryOptions: LibraryOptions = { ...sharedOptions, selectionLimit: 1 }
/** A picture that is taken here is also added to the phone's photo library, so that people can find it there later. */
export const cameraOptions: CameraOptions = { ...sharedOptions, saveToPhotos: true }

type Pictures = NonNullable<PickedPictures['assets']>

/**
 * Lets a person take a picture or choose one, after asking for the permission that this needs. `onPick` gets a list with
 * the one picture.
 * If the person cancels, nothing is called.
 */
export const useImagePicker = (onPick: (pictures: Pictures) => void) => {
  const { alert } = useAlert()
  const { requestCameraPermissions } = useCameraPermissions()
  const { requestPhotoLibraryPermissions } = usePhotoLibraryPermissions()

  // The camera and the library report a failure by `errorCode`. Their promises don't reject.
  const handleResult = ({ assets: pictures, errorCode }: PickedPictures, errorText: KitMessage) => {
    if (pictures?.length) onPick(pictures)
    else if (errorCode) alert(MESSAGES.error, errorText)
  }

  const openCamera = async () => {
    if (!(await requestCameraPermissions())) return
    handleResult(await takePicture(cameraOptions), MESSAGES.cameraError)
  }

  const openPhotoLibrary = async () => {
    if (!(await requestPhotoLibraryPermissions())) return
    handleResult(await choosePicture(imageLibraryOptions), MESSAGES.libraryError)
  }

  /** Asks whether to take a picture or to choose one. The promise resolves once that is done, or cancelled. */
  const openImagePicker = () =>
    new Promise<void>(resolve => {
      alert(MESSAGES.uploadImage, MESSAGES.selectImage, [
        {
          text: MESSAGES.takePicture,
          style: 'default',
          onPress: () => void openCamera().finally(resolve),
        },
        { text: MESSAGES.uploadFromLibrary, onPress: () => void openPhotoLibrary().finally(resolve) },
        { text: MESSAGES.cancel, style: 'cancel', onPress: resolve },
      ])
    })

  return { openCamera, openPhotoLibrary, openImagePicker }
}
