import { animationDuration } from '@zelto/platform/animationDuration'
import { useTransition } from '@zelto/platform/transition'
import { Animation } from '@zelto/theme/animation'
import { Space } from '@zelto/theme/space'
import { type StructuredChatActivity } from '@zelto/wire/structuredChat'
import { memo } from 'react'
import { Animated } from 'react-native'
import { AnswerableContent, type AnswerProps } from './cards/AnswerableContent'
import { StructuredChatActionFactory } from './cards/StructuredChatActionFactory'
import { StructuredChatAttachment } from './cards/StructuredChatAttachment'
import { contentOf } from './contentOf'
import { MessageBubble } from './MessageBubble'

interface Props extends AnswerProps {
  message: StructuredChatActivity
  /**
   * Whether the message has just arrived. It then fades in, and its text follows typing dots. Only its value on mount matters.
   */
  isIncoming: boolean
}

const Content = ({ message, isIncoming, ...answerProps }: Props) => {
  const content = contentOf(message)
  if (content.kind === 'text') return <MessageBubble message={message} isIncoming={isIncoming} />
  return (
    <AnswerableContent activity={message} {...answerProps}>
      {content.kind === 'cards'
        ? content.cards.map((card, index) => <StructuredChatAttachment key={index} card={card} />)
        : content.quickReplies.map((reply, index) => (
            <StructuredChatActionFactory key={index} action={reply} index={index} />
          ))}
    </AnswerableContent>
  )
}

/** One activity of the chat with the bot: a text of the bot or of the person, cards, or quick replies. */
export const StructuredChatRowWrapper = memo((props: Props) => {
  const fadeIn = useTransition(
    { opacity: 1, y: 0 },
    animationDuration(Animation.ANIM_DURATION_DEFAULT),
    props.isIncoming ? { opacity: 0, y: Space[6] } : undefined,
  )
  return (
    <Animated.View style={fadeIn}>
      <Content {...props} />
    </Animated.View>
  )
})
