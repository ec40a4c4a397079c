import { useTimeout } from '@zelto/ui-kit/hooks/useTimeout'
import { useState } from 'react'
import { type ConversationMessage } from './ConversationMessage'

/** How long the placeholder with the typing dots is shown before each part. */
const PLACEHOLDER_TIMEOUT = 3000
/** How long nothing happens after each part. */
const PAUSE_TIMEOUT = 1000

/**
 * Reveals the `parts` of one message one by one, as if somebody typed them: the typing dots, a part in their place, a pause, the dots
 * again. If the person has read the message before, or another message follows it, all parts are shown at once.
 */
export const useSyncMessages = (parts: ConversationMessage[], isMostRecentMessage: boolean) => {
  const [shownCount, setShownCount] = useState(0)
  const [isTyping, setIsTyping] = useState(true)
  const isComplete = shownCount >= parts.length

  const isRevealedSlowly = isMostRecentMessage && parts[0]?.state !== 'read'
  if (!isRevealedSlowly && !isComplete) setShownCount(parts.length)

  const revealOrType = () => {
    if (isTyping) setShownCount(shownCount + 1)
    setIsTyping(!isTyping)
  }
  const delay = isTyping ? PLACEHOLDER_TIMEOUT : PAUSE_TIMEOUT
  useTimeout(revealOrType, isComplete ? null : delay)

  return { shownParts: parts.slice(0, shownCount), isTyping: isTyping && !isComplete }
}
