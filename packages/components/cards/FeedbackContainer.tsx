/*
 * Shows a question with two thumb buttons and keeps the current answer in its own state. A press
 * first stores the choice, which highlights its button, and then calls the handler of the same
 * name.
 */
import { messages } from '@zelto/translations/messages'
import { Flex, FlexItem } from '@zelto/ui-kit/core/layout'
import { colors } from '@zelto/ui-kit/core/tokens'
import { useState } from 'react'
import { TessorLabel } from '../text/tessorText'
import { useMessageText } from '../text/useMessageText'
import { type FeedbackChoice } from './FeedbackButton'
import { FeedbackButtons } from './FeedbackButtons'

/**
 * `gap` is used twice, between the question and the buttons and between the buttons themselves.
 */
const SIZES = {
  small: { gap: 1, diameter: 26 },
  medium: { gap: 2, diameter: 40 },
  large: { gap: 3, diameter: 55 },
}

interface Props {
  like: () => void
  dislike: () => void
  /** The choice that is selected at first. Later values are ignored. */
  feedback?: FeedbackChoice
  /** Draws a line above. */
  hasBorder?: boolean
  direction?: 'row' | 'column'
  size?: keyof typeof SIZES
}

/** Asks "Was this helpful?". People can change their answer, which calls `like` or `dislike` again. */
export const FeedbackContainer = ({
  feedback,
  hasBorder = true,
  direction = 'row',
  size = 'small',
  ...handlers
}: Props) => {
  // The prop is only the initial state. To show the answer for other content, the component has to
  // be mounted anew, for example with another `key`.
  const [choice, setChoice] = useState(feedback)
  const { gap, diameter } = SIZES[size]
  return (
    <Flex
      direction={direction}
      align="center"
      justify="center"
      gap={gap}
      paddingTop={2}
      paddingHorizontal={2}
      borderTopWidth={hasBorder ? 'thin' : undefined}
      borderTopColor="gray300"
    >
      <FlexItem shrink={1}>
        <TessorLabel color={colors.gray700} lineHeightMultiplier={1.4}>
          {useMessageText(messages.wasThisHelpful)}
        </TessorLabel>
      </FlexItem>
      <FeedbackButtons
        choice={choice}
        size={diameter}
        gap={gap}
        onChoose={chosen => {
          setChoice(chosen)
          // `handlers` holds the remaining props, `like` and `dislike`. Their names have to equal
          // the values of `FeedbackChoice`, since the choice itself picks the callback.
          handlers[chosen]()
        }}
      />
    </Flex>
  )
}
