/*
 * Puts a question and two thumb buttons in one row, and reports the answer to the caller while
 * keeping it in local state for the highlight.
 */
import { messages } from '@zelto/translations/messages'
import { BodyText } from '@zelto/ui-kit/components/text/Text'
import { Flex, FlexItem } from '@zelto/ui-kit/core/layout'
import { useState } from 'react'
import { type FeedbackChoice } from './FeedbackButton'
import { FeedbackButtons } from './FeedbackButtons'
import { useLineLimit } from './useLineLimit'

export interface InChatFeedbackProps {
  /** Called once, with the first choice. */
  onFeedback: (choice: FeedbackChoice) => void
}

/** Asks whether the assistant's answer helped. The first choice is final: later presses do nothing. */
export const InChatFeedback = ({ onFeedback }: InChatFeedbackProps) => {
  const numberOfLines = useLineLimit(3)
  // Starts empty on each mount: unlike `FeedbackContainer`, it takes no earlier answer from its
  // props.
  const [choice, setChoice] = useState<FeedbackChoice>()
  const choose = (chosen: FeedbackChoice) => {
    // Both choices are non-empty strings, so this holds as soon as there is an answer. Returning
    // before the two calls keeps the highlighted button as it is.
    if (choice) return
    setChoice(chosen)
    onFeedback(chosen)
  }
  return (
    <Flex align="center" justify="space-between" gap={1}>
      <FlexItem shrink={1}>
        <BodyText
          text={messages.inChatAssistantFeedbackPrompt}
          numberOfLines={numberOfLines}
          color="gray700"
          size="small"
        />
      </FlexItem>
      <FeedbackButtons choice={choice} size={32} gap={1} onChoose={choose} />
    </Flex>
  )
}
