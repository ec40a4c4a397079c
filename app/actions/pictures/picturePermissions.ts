import { captureException } from '@zelto/platform/crashReporter'
import { alert } from '@zelto/platform/dialogs'
import { askPermission, openAppSettings } from '@zelto/platform/permissions'
import { messages } from '@zelto/translations/messages'
import { intlFormatMessage } from '@zelto/utils/messages'
import { showDialog } from '@zelto/utils/showDialog'
import { DeviceStorageRecord, getDeviceStorageItem, setDeviceStorageItem } from '../../storage/deviceStorage'

const { imagePickerDeniedMessageShown } = DeviceStorageRecord

const TEXTS = {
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

/**
 * Explains that a permission is missing, and how to change that in the phone's settings. Each phone shows this dialog only once,
 * for both permissions and whoever uses it. After that, a press on "Take Photo" without the permission does nothing.
 */
export const explainMissingPermissionOnce = async () => {
  const wasShown = (await getDeviceStorageItem(imagePickerDeniedMessageShown).catch(() => null)) === 'true'
  if (wasShown) return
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

/**
 * Asks the person for a permission, unless they have answered before. Returns false if the app may not use the camera or the
 * photo library. A dialog says why, but a missing permission is explained only once. Never rejects.
 */
const requestPermission = async (facility: keyof typeof TEXTS) => {
  const { title, reason, unavailable, failed } = TEXTS[facility]
  try {
    const answer = await askPermission(facility, {
      title: intlFormatMessage(title),
      message: intlFormatMessage(reason),
      buttonPositive: intlFormatMessage(messages.ok),
    })
    if (answer === 'granted' || answer === 'limited') return answer
    if (answer === 'unavailable') alert(intlFormatMessage(unavailable))
    else await explainMissingPermissionOnce()
  } catch (error) {
    captureException(error)
    showDialog({ title: messages.imagePickerError, message: failed })
  }
  return false
}

/** Returns whether the app may use the camera, after asking the person if necessary. */
export const requestCameraPermissions = async () => !!(await requestPermission('camera'))

/**
 * Returns "granted" if the app may use the photo library, after asking the person if necessary. "limited": only the photos that
 * the person has selected. False: not at all.
 */
export const requestPhotoLibraryPermissions = () => requestPermission('photoLibrary')
