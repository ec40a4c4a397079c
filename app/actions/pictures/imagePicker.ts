import { type ActionSheetOptions } from '@zelto/platform/actionSheet'
import { captureException } from '@zelto/platform/crashReporter'
import { alert } from '@zelto/platform/dialogs'
import { choosePicture, type PickedPictures, takePicture } from '@zelto/platform/pictures'
import { messages } from '@zelto/translations/messages'
import { cameraOptions, imageLibraryOptions } from '@zelto/ui-kit/hooks/useImagePicker'
import { intlFormatMessage } from '@zelto/utils/messages'
import { currentStore } from '../../store/currentStore'
import { sessionCheck } from '../sessionCheck'
import {
  explainMissingPermissionOnce,
  requestCameraPermissions,
  requestPhotoLibraryPermissions,
} from './picturePermissions'

// To let the person add a picture, open `showActionSheet` with the `getActionSheetOptions`, and pass the index of the pressed
// button to `handleActionSheetSelection`.

/** The buttons of the sheet, from top to bottom. */
const BUTTONS = [messages.imagePickerTakePhoto, messages.imagePickerChoosePhoto, messages.cancel]

export const getActionSheetOptions = (): ActionSheetOptions => ({
  title: intlFormatMessage(messages.imagePickerTitle),
  options: BUTTONS.map(label => intlFormatMessage(label)),
  cancelButtonIndex: BUTTONS.indexOf(messages.cancel),
})

type OnImage = (response: PickedPictures) => void

/** Passes the picture on, unless the session has ended while the camera or the library was open. */
const pickPicture = async (openPicker: () => Promise<PickedPictures>, onImage: OnImage) => {
  const isSameSession = sessionCheck(currentStore().getState)
  const response = await openPicker()
  if (isSameSession()) onImage(response)
}

/**
 * Does what the person has chosen on the sheet; `index` is absent if they have closed it. Resolves when the camera or the library
 * is closed again. `onImage` gets the picture or an error, and is only called if the app has the permission.
 */
export const handleActionSheetSelection = async (
  onImage: OnImage,
  onCancel: (() => void) | undefined,
  index?: number,
) => {
  const button = index === undefined ? undefined : BUTTONS[index]
  if (button === messages.imagePickerTakePhoto) {
    if (await requestCameraPermissions()) await pickPicture(() => takePicture(cameraOptions), onImage)
  } else if (button === messages.imagePickerChoosePhoto) {
    if (await requestPhotoLibraryPermissions())
      await pickPicture(() => choosePicture(imageLibraryOptions), onImage)
  } else {
    onCancel?.()
  }
}

/** For a response without a picture: tells the person what went wrong. Does nothing if they have only cancelled. */
export const handleImagePickerError = (response: PickedPictures) => {
  const { errorCode } = response
  if (!errorCode) return
  if (errorCode === 'permission') {
    void explainMissingPermissionOnce()
    return
  }
  // The only text for all other errors, so it is also shown if the photo library has failed.
  alert(intlFormatMessage(messages.imagePickerCameraUnavailable))
  if (errorCode === 'others')
    captureException(new Error('unknown error from image picker'), { extra: { ...response } })
}
