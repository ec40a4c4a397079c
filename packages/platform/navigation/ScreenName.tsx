import { AccessibilityInfo } from 'react-native'
import { useScreenName } from './useScreenName'

/** By then a new screen has come in. The system starts to read it, and would cut off what is said before. */
const DELAY_MS = 600

let timer: ReturnType<typeof setTimeout> | undefined
const say = (name: string) => {
  clearTimeout(timer)
  timer = setTimeout(
    () => AccessibilityInfo.announceForAccessibilityWithOptions(name, { queue: true }),
    DELAY_MS,
  )
}

/** Makes a screen reader say the name of each screen that comes into view. */
export const ScreenName = () => {
  useScreenName(say)
  return null
}
