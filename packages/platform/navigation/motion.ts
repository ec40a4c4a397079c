import { AccessibilityInfo } from 'react-native'

let isReduced = false
const follow = (value: boolean) => {
  isReduced = value
}
void AccessibilityInfo.isReduceMotionEnabled().then(follow)
AccessibilityInfo.addEventListener('reduceMotionChanged', follow)

/** How long a motion takes, in ms: no time at all for a person who has asked the system for less of it. */
export const inMotion = (duration: number) => (isReduced ? 0 : duration)
