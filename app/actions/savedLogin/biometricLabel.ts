import { isIOS } from '@zelto/platform/name'
import { messages } from '@zelto/translations/messages'

const { touchId, faceId, fingerprint, irisId, anyBiometrics } = messages
// The labels stand in the order of the codes.
const IOS_LABELS = [touchId, faceId]
const ANDROID_LABELS = [fingerprint, faceId, irisId]

/**
 * Returns the name of the phone's biometric check, such as "Face ID". If the phone has several or unknown ones, that is
 * "Biometrics". `types` are the codes of `biometrics.getSupportedTypes`: 1 for a finger, 2 for the face and 3 for the iris.
 */
export const biometricLabel = (types: number[]) => {
  const labels = isIOS() ? IOS_LABELS : ANDROID_LABELS
  return (types.length === 1 && labels[types[0]! - 1]) || anyBiometrics
}
