import { isIOS } from '@zelto/platform/name'

const IOS_LABELS = ['Touch ID', 'Face ID']
const ANDROID_LABELS = ['Fingerprint', 'Face ID', 'Iris ID']

/** What people call the device's check. The types are the codes of `@zelto/platform/biometrics`, which start at 1. */
export const biometricLabel = (types: number[]) => {
  const labels = isIOS() ? IOS_LABELS : ANDROID_LABELS
  return (types.length === 1 && labels[types[0]! - 1]) || 'Biometrics'
}
