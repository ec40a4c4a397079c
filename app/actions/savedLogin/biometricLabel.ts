import { isIOS } from '@zelto/platform/name'
import { messages } from '@zelto/translations/messages'

const { touchId, faceId, fingerprint, irisId, anyBiometrics } = messages
const IOS_LABELS = [touchId, faceId]
const ANDROID_LABELS = [fingerprint, faceId, irisId]

/**
 * The name of the device's biometric check, for texts and, in English, for analytics events. `types` holds codes of
 * `@zelto/platform/biometrics`, which start at 1.
 */
export const biometricLabel = (types: number[]) => {
  const labels = isIOS() ? IOS_LABELS : ANDROID_LABELS
  return (types.length === 1 && labels[types[0]! - 1]) || anyBiometrics
}
