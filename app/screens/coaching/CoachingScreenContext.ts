import { noop } from '@zelto/utils/noop'
import { createContext } from 'react'

interface CoachingScreenValue {
  /** A message that waits in the chat's input. */
  body: string | null
  /** Whether the screen shows Messages again when a person returns to it. Not while the person is choosing a photo. */
  allowSubTabToResetWhenComponentDisappears: boolean
  setAllowSubTabToResetWhenComponentDisappears: (isAllowed: boolean) => void
}

/** What the Coaching tab tells the input of its chat. The applicants' chat stands outside of it. */
export const CoachingScreenContext = createContext<CoachingScreenValue>({
  body: null,
  allowSubTabToResetWhenComponentDisappears: true,
  setAllowSubTabToResetWhenComponentDisappears: noop,
})
