import { type PlatformName, platformName } from '@zelto/platform/name'
import { askPermission, openAppSettings, type PermissionAnswer } from '@zelto/platform/permissions'
import { type KitMessage } from '../intl/kitMessage'
import { useZeltoIntl } from '../intl/useZeltoIntl'
import { IMAGE_PICKER_MESSAGES as MESSAGES } from './imagePickerMessages'
import { useAlert } from './useAlert'
import { useCallOnce } from './useCallOnce'

export const CAMERA_PERMISSION_SHOWN_STORAGE_KEY = 'camera-permission-message-shown'
export const PHOTO_LIBRARY_PERMISSION_SHOWN_STORAGE_KEY = 'photo-library-permission-message-shown'

interface Question {
  storageKey: string
  title: KitMessage
  reason: KitMessage
  unavailable: KitMessage
  failed: KitMessage
  /** The refusals that are explained only once if the answer persists. */
  explainedOnce: Partial<Record<PlatformName, PermissionAnswer[]>>
}

const QUESTIONS = {
  camera: {
    storageKey: CAMERA_PERMISSION_SHOWN_STORAGE_KEY,
    title: MESSAGES.cameraPermission,
    reason: MESSAGES.cameraExplain,
    unavailable: MESSAGES.noCamera,
    failed: MESSAGES.cameraNotImplementedError,
    explainedOnce: { ios: ['refused'], android: ['blocked'] },
  },
  photoLibrary: {
    storageKey: PHOTO_LIBRARY_PERMISSION_SHOWN_STORAGE_KEY,
    title: MESSAGES.libraryPermission,
    reason: MESSAGES.libraryExplain,
    unavailable: MESSAGES.noLibrary,
    failed: MESSAGES.libraryError,
    explainedOnce: { ios: ['blocked', 'refused'], android: ['blocked', 'refused'] },
  },
} satisfies Record<string, Question>

export interface PermissionOptions {
  /** After a first refusal it is no longer explained each time how to change it. */
  persistAnswer?: boolean
}

/** A function that asks for a permission, and says what to do if it isn't given. */
const usePermission = (
  facility: keyof typeof QUESTIONS,
  { persistAnswer = false }: PermissionOptions = {},
) => {
  const { storageKey, title, reason, unavailable, failed, explainedOnce }: Question = QUESTIONS[facility]
  const { alert } = useAlert()
  const { formatMessageAccessibility } = useZeltoIntl()
  const textOf = (message: KitMessage) => formatMessageAccessibility(message) ?? ''
  const explain = () =>
    alert(MESSAGES.missingPermissions, MESSAGES.permissionDescription, [
      { text: MESSAGES.ok },
      { text: MESSAGES.openSettings, onPress: openAppSettings },
    ])
  const { callOnce } = useCallOnce(storageKey, explain)

  return async () => {
    try {
      const answer = await askPermission(facility, {
        title: textOf(title),
        message: textOf(reason),
        buttonPositive: textOf(MESSAGES.ok),
      })
      if (answer === 'granted') return true
      if (answer === 'limited') return answer
      if (answer === 'unavailable') alert(unavailable)
      else if (persistAnswer && explainedOnce[platformName]?.includes(answer)) await callOnce()
      else explain()
    } catch {
      alert(MESSAGES.error, failed)
    }
    return false
  }
}

export const useCameraPermissions = (options?: PermissionOptions) => {
  const ask = usePermission('camera', options)
  return { requestCameraPermissions: async () => !!(await ask()) }
}

/** A person can also allow a part of the photo library: "limited". */
export const usePhotoLibraryPermissions = (options?: PermissionOptions) => ({
  requestPhotoLibraryPermissions: usePermission('photoLibrary', options),
})
