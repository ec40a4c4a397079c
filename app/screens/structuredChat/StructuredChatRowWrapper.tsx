import { animationDuration } from '@zelto/platform/animationDuration'
import { isKeyboardFocusShown, moveFocus } from '@zelto/platform/keyboardFocus'
import { useTransition } from '@zelto/platform/transition'
import { Animation } from '@zelto/theme/animation'
import { Space } from '@zelto/theme/space'
import { useTimeout } from '@zelto/ui-kit/hooks/useTimeout'
import { type StructuredChatActivity } from '@zelto/wire/structuredChat'
import { memo, useMemo, useRef, useState } from 'react'
import { Animated, StyleSheet, View } from 'react-native'
import { getTimeForPlaceholder } from '../../actions/structuredChat/pacing'
import { ChatbotAvatar } from '../../components/chat/ChatbotAvatar'
import { StructuredChatActionFactory } from './cards/StructuredChatActionFactory'
import { StructuredChatAttachment } from './cards/StructuredChatAttachment'
import { type Choice, StructuredChatRowContext } from './cards/StructuredChatRowContext'
import { contentOf } from './contentOf'
import { IncomingChatPlaceholder } from './IncomingChatPlaceholder'
import { StructuredChatRow } from './StructuredChatRow'

const styles = StyleSheet.create({
  card: { marginTop: Space[4] },
})

/** A message that has just come shows typing dots before its text. */
const Message = ({ message, isIncoming }: { message: StructuredChatActivity; isIncoming: boolean }) => {
  const isFromBot = message.from.role === 'bot'
  const [isTyping, setTyping] = useState(isIncoming && isFromBot)
  const dotsMs = animationDuration(Animation.ANIM_DURATION_DEFAULT) + getTimeForPlaceholder(message)
  useTimeout(() => setTyping(false), isTyping ? dotsMs : null)
  return (
    <StructuredChatRow avatar={isFromBot && <ChatbotAvatar />} messageSource={isFromBot ? 'Coach' : 'User'}>
      {isTyping ? <IncomingChatPlaceholder /> : message.text}
    </StructuredChatRow>
  )
}

interface Props {
  message: StructuredChatActivity
  /** The bot has said it just now. Only the first value counts. */
  isIncoming: boolean
  choice?: Choice
  onChoose: (activityId: string, choice: Choice) => void
  inputs?: Record<string, string>
  onInput: (activityId: string, inputId: string, text: string) => void
}

const NO_INPUTS = {}

/** One step of the bot or of the person: a message, cards or quick replies. */
export const StructuredChatRowWrapper = memo(
  ({ message, isIncoming, choice, onChoose, inputs = NO_INPUTS, onInput }: Props) => {
    const { id, conversation } = message
    const { cards, replies } = contentOf(message)
    const [entersAt] = useState(isIncoming ? { opacity: 0, y: Space[6] } : undefined)
    const entrance = useTransition(
      { opacity: 1, y: 0 },
      animationDuration(Animation.ANIM_DURATION_DEFAULT),
      entersAt,
    )
    const view = useRef<View>(null)
    const row = useMemo(
      () => ({
        conversation,
        choice,
        choose: (chosen: Choice) => {
          // What was pressed is disabled now, and can't keep the focus.
          if (isKeyboardFocusShown()) moveFocus(view.current)
          onChoose(id, chosen)
        },
        inputs,
        setInput: (inputId: string, text: string) => onInput(id, inputId, text),
      }),
      [conversation, choice, onChoose, id, inputs, onInput],
    )
    return (
      <Animated.View ref={view} tabIndex={-1} style={entrance}>
        {cards || replies ? (
          <StructuredChatRowContext.Provider value={row}>
            <View style={styles.card}>
              {cards?.map((card, index) => <StructuredChatAttachment key={index} card={card} />) ??
                replies?.map((action, index) => (
                  <StructuredChatActionFactory key={index} action={action} index={index} />
                ))}
            </View>
          </StructuredChatRowContext.Provider>
        ) : (
          <Message message={message} isIncoming={isIncoming} />
        )}
      </Animated.View>
    )
  },
)
