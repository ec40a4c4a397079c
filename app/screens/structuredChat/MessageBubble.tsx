import { animationDuration } from '@zelto/platform/animationDuration'
import { Animation } from '@zelto/theme/animation'
import { useTimeout } from '@zelto/ui-kit/hooks/useTimeout'
import { type StructuredChatActivity } from '@zelto/wire/structuredChat'
import { useState } from 'react'
import { getTimeForPlaceholder } from '../../actions/structuredChat/pacing'
import { ChatbotAvatar } from '../../components/chat/ChatbotAvatar'
import { IncomingChatPlaceholder } from './IncomingChatPlaceholder'
import { StructuredChatRow } from './StructuredChatRow'

interface Props {
  message: StructuredChatActivity
  /** Whether the message has just arrived. Only its value on mount matters. */
  isIncoming: boolean
}

/** A text of the bot or of the person. One that has just arrived from the bot first shows typing dots for a while. */
export const MessageBubble = ({ message, isIncoming }: Props) => {
  const isFromBot = message.from.role === 'bot'
  const [isTyping, setTyping] = useState(isIncoming && isFromBot)
  const fadeInMs = animationDuration(Animation.ANIM_DURATION_DEFAULT)
  useTimeout(() => setTyping(false), isTyping ? fadeInMs + getTimeForPlaceholder(message) : null)

  // The texts of the bot look like those of a coach.
  const source = isFromBot ? 'Coach' : 'User'
  return (
    <StructuredChatRow avatar={isFromBot && <ChatbotAvatar hasTimeBelow={false} />} messageSource={source}>
      {isTyping ? <IncomingChatPlaceholder /> : message.text}
    </StructuredChatRow>
  )
}
