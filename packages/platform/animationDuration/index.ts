import { AccessibilityInfo } from 'react-native'

let isReduced = false
const setReduced = (value: boolean) => {
  isReduced = value
}
void AccessibilityInfo.isReduceMotionEnabled().then(setReduced)
AccessibilityInfo.addEventListener('reduceMotionChanged', setReduced)

/** Returns the duration in ms, or 0 if the system's setting for reduced motion is on. */
export const animationDuration = (duration: number) => (isReduced ? 0 : duration)
