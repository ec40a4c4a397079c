import { useTimeout } from '@zelto/ui-kit/hooks/useTimeout'
import { useState } from 'react'
import { type ConversationMessage } from './ConversationMessage'

const PLACEHOLDER_TIMEOUT = 3000
const PAUSE_TIMEOUT = 1000

/**
 * Lets the parts of an unread message come one by one, as if somebody typed them. Once it is read, or no longer the
 * most recent one, all of them are there.
 */
export const useSyncMessages = (parts: ConversationMessage[], isMostRecentMessage: boolean) => {
  // Typing and pausing take turns: every even step is typing, and ends with the next part.
  const [step, setStep] = useState(0)
  const lastStep = 2 * parts.length - 1
  const isPaced = isMostRecentMessage && parts[0]?.state !== 'read'
  if (!isPaced && step < lastStep) setStep(lastStep)
  const isTyping = step % 2 === 0 && step < lastStep
  const delay = isTyping ? PLACEHOLDER_TIMEOUT : PAUSE_TIMEOUT
  useTimeout(() => setStep(step + 1), step < lastStep ? delay : null)
  return { shownParts: parts.slice(0, Math.ceil(step / 2)), isTyping }
}
