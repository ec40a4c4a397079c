import { platformName } from '@zelto/platform/name'
import { askPermission, openAppSettings } from '@zelto/platform/permissions'
import { type KitMessage } from '../intl/kitMessage'
import { useZeltoIntl } from '../intl/useZeltoIntl'
import { IMAGE_PICKER_MESSAGES as MESSAGES } from './imagePickerMessages'
import { PICTURE_SOURCES, type PictureSource } from './pictureSources'
import { useAlert } from './useAlert'
import { useCallOnce } from './useCallOnce'

export interface PermissionOptions {
  /**
   * Whether a refusal is explained only the first time on this device, and not each time. The refusals in `alwaysExplained`
   * (pictureSources.ts) are explained each time nevertheless.
   */
  persistAnswer?: boolean
}

/**
 * Returns a function that asks the person for a permission, unless they have answered before. If they refuse, or have done so
 * before, an alert explains how to change that in the phone's settings.
 */
const useRequestPermission = (
  sourceName: keyof typeof PICTURE_SOURCES,
  { persistAnswer: isExplainedOnce = false }: PermissionOptions = {},
) => {
  const source: PictureSource = PICTURE_SOURCES[sourceName]
  const { alert } = useAlert()
  const { formatMessageAccessibility } = useZeltoIntl()
  const textOf = (message: KitMessage) => formatMessageAccessibility(message) ?? ''

  const explainSettings = () =>
    alert(MESSAGES.missingPermissions, MESSAGES.permissionDescription, [
      { text: MESSAGES.ok },
      { text: MESSAGES.openSettings, onPress: openAppSettings },
    ])
  const { callOnce: explainSettingsOnce } = useCallOnce(source.storageKey, explainSettings)

  const request = async (): Promise<boolean | 'limited'> => {
    const answer = await askPermission(sourceName, {
      title: textOf(source.title),
      message: textOf(source.reason),
      buttonPositive: textOf(MESSAGES.ok),
    })
    if (answer === 'granted') return true
    if (answer === 'limited') return 'limited'
    if (answer === 'unavailable') {
      alert(source.unavailable)
      return false
    }

    if (isExplainedOnce && source.alwaysExplained?.[platformName] !== answer) await explainSettingsOnce()
    else explainSettings()
    return false
  }

  return async () => {
    try {
      return await request()
    } catch {
      alert(MESSAGES.error, source.failed)
      return false
    }
  }
}

/** Asks whether the app may use the camera. The answer is true or false. */
export const useCameraPermissions = (options?: PermissionOptions) => {
  const request = useRequestPermission('camera', options)
  return { requestCameraPermissions: async () => !!(await request()) }
}

/**
 * Asks whether the app may see the photo library. The answer is true, false, or "limited" if the person allows only some of
 * their photos.
 */
export const usePhotoLibraryPermissions = (options?: PermissionOptions) => ({
  requestPhotoLibraryPermissions: useRequestPermission('photoLibrary', options),
})
