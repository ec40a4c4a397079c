import { isIOS } from '@zelto/platform/name'
import { messages } from '@zelto/translations/messages'

const { touchId, faceId, fingerprint, irisId, anyBiometrics } = messages
const IOS_LABELS = [touchId, faceId]
const ANDROID_LABELS = [fingerprint, faceId, irisId]

/**
 * What people call the device's check; events take the English wording. The types are the codes of
 * `@zelto/platform/biometrics`, which start at 1.
 */
export const biometricLabel = (types: number[]) => {
  const labels = isIOS() ? IOS_LABELS : ANDROID_LABELS
  return (types.length === 1 && labels[types[0]! - 1]) || anyBiometrics
}
