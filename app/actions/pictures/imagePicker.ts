import { type ActionSheetOptions } from '@zelto/platform/actionSheet'
import { captureException } from '@zelto/platform/crashReporter'
import { alert } from '@zelto/platform/dialogs'
import { askPermission, openAppSettings } from '@zelto/platform/permissions'
import { choosePicture, type PickedPictures, takePicture } from '@zelto/platform/pictures'
import { type MessageDescriptor } from '@zelto/translations/message'
import { messages } from '@zelto/translations/messages'
import { cameraOptions, imageLibraryOptions } from '@zelto/ui-kit/hooks/useImagePicker'
import { intlFormatMessage } from '@zelto/utils/messages'
import { showDialog } from '@zelto/utils/showDialog'
import { DeviceStorageRecord, getDeviceStorageItem, setDeviceStorageItem } from '../../storage/deviceStorage'
import { currentStore } from '../../store/currentStore'
import { sessionCheck } from '../sessionCheck'

const { imagePickerDeniedMessageShown } = DeviceStorageRecord

const QUESTIONS = {
  camera: {
    title: messages.imagePickerCameraPermission,
    reason: messages.imagePickerCameraReason,
    unavailable: messages.imagePickerCameraUnavailable,
    failed: messages.imagePickerCameraError,
  },
  photoLibrary: {
    title: messages.imagePickerLibraryPermission,
    reason: messages.imagePickerLibraryReason,
    unavailable: messages.imagePickerLibraryUnavailable,
    failed: messages.imagePickerLibraryError,
  },
}

const alertTitle = (title: MessageDescriptor) => alert(intlFormatMessage(title))

/** Only once on a device, whoever uses it. */
const showMissingPermissionAlert = async () => {
  const shown = await getDeviceStorageItem(imagePickerDeniedMessageShown).catch(() => null)
  if (shown === 'true') return
  showDialog({
    title: messages.imagePickerPermissionMissing,
    message: messages.imagePickerPermissionMissingDescription,
    buttons: [
      { label: messages.ok },
      { label: messages.openSettings, onPress: () => void openAppSettings() },
    ],
  })
  setDeviceStorageItem(imagePickerDeniedMessageShown, 'true').catch(() => {})
}

/** Gives false if it may not be used. The person then knows why. */
const requestPermission = async (facility: keyof typeof QUESTIONS) => {
  const { title, reason, unavailable, failed } = QUESTIONS[facility]
  try {
    const answer = await askPermission(facility, {
      title: intlFormatMessage(title),
      message: intlFormatMessage(reason),
      buttonPositive: intlFormatMessage(messages.ok),
    })
    if (answer === 'granted' || answer === 'limited') return answer
    if (answer === 'unavailable') alertTitle(unavailable)
    else await showMissingPermissionAlert()
  } catch (error) {
    captureException(error)
    showDialog({ title: messages.imagePickerError, message: failed })
  }
  return false
}

export const requestCameraPermissions = async () => !!(await requestPermission('camera'))

/** A person can also allow a part of the photo library: "limited". */
export const requestPhotoLibraryPermissions = () => requestPermission('photoLibrary')

type OnImage = (response: PickedPictures) => void

/** Drops what comes back after a logout. */
const pick = async (open: () => Promise<PickedPictures>, onImage: OnImage) => {
  const isSameSession = sessionCheck(currentStore().getState)
  const response = await open()
  if (isSameSession()) onImage(response)
}

export const attemptLaunchCamera = async (onImage: OnImage) => {
  if (await requestCameraPermissions()) await pick(() => takePicture(cameraOptions), onImage)
}

export const attemptLaunchPhotoLibrary = async (onImage: OnImage) => {
  if (await requestPhotoLibraryPermissions()) await pick(() => choosePicture(imageLibraryOptions), onImage)
}

/** For `showActionSheet`: the ways to a photo. */
export const getActionSheetOptions = (): ActionSheetOptions => ({
  title: intlFormatMessage(messages.imagePickerTitle),
  options: [messages.imagePickerTakePhoto, messages.imagePickerChoosePhoto, messages.cancel].map(message =>
    intlFormatMessage(message),
  ),
  cancelButtonIndex: 2,
})

/**
 * Goes the way that the person has chosen on the sheet. Done when it has ended, with or without a photo: `onImage` is
 * called only if the camera or the library was opened.
 */
export const handleActionSheetSelection = async (
  onImage: OnImage,
  onCancel: (() => void) | undefined,
  index?: number,
) => {
  if (index === 0) await attemptLaunchCamera(onImage)
  else if (index === 1) await attemptLaunchPhotoLibrary(onImage)
  else onCancel?.()
}

/** Tells the person what went wrong while the camera or the library was open. */
export const handleImagePickerError = (response: PickedPictures) => {
  const { errorCode } = response
  if (errorCode === 'permission') void showMissingPermissionAlert()
  else if (errorCode) alertTitle(messages.imagePickerCameraUnavailable)
  if (errorCode === 'others')
    captureException(new Error('unknown error from image picker'), { extra: { ...response } })
}
