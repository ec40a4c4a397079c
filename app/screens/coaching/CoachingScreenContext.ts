import { noop } from '@zelto/utils/noop'
import { createContext } from 'react'

interface CoachingScreenValue {
  /** A text from another screen, which the chat suggests as a message. Null again after a few seconds. */
  body: string | null
  /** Whether the screen goes back to the Messages page when it appears again. False while the person is choosing a photo. */
  allowSubTabToResetWhenComponentDisappears: boolean
  setAllowSubTabToResetWhenComponentDisappears: (isAllowed: boolean) => void
}

/**
 * What the Coaching screen shares with the input of its chat. The chat of applicants isn't on that screen, and uses the defaults.
 */
export const CoachingScreenContext = createContext<CoachingScreenValue>({
  body: null,
  allowSubTabToResetWhenComponentDisappears: true,
  setAllowSubTabToResetWhenComponentDisappears: noop,
})
