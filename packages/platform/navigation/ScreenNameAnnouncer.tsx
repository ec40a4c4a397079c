import { AccessibilityInfo } from 'react-native'
import { useAnnouncement, useCurrentScreen } from './currentScreen'

/** When a new screen has come in, the system begins to read it, and that would interrupt an earlier announcement. */
const DELAY_MS = 600

let timer: ReturnType<typeof setTimeout> | undefined

const announce = (name: string) => {
  // People may have gone on to another screen meanwhile.
  clearTimeout(timer)
  timer = setTimeout(
    () => AccessibilityInfo.announceForAccessibilityWithOptions(name, { queue: true }),
    DELAY_MS,
  )
}

/** Makes a screen reader say the name of each screen that people come to. */
export const ScreenNameAnnouncer = () => {
  useAnnouncement(useCurrentScreen(), announce)
  return null
}
