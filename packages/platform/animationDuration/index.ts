import { AccessibilityInfo } from 'react-native'

let isMotionReduced = false
const setMotionReduced = (isReduced: boolean) => {
  isMotionReduced = isReduced
}
void AccessibilityInfo.isReduceMotionEnabled().then(setMotionReduced)
AccessibilityInfo.addEventListener('reduceMotionChanged', setMotionReduced)

/** Returns the given duration in ms, or 0 for people who have turned on "reduce motion" in the system's settings. */
export const animationDuration = (duration: number) => (isMotionReduced ? 0 : duration)
