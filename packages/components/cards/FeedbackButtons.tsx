import { Flex } from '@zelto/ui-kit/core/layout'
import { FeedbackButton, type FeedbackChoice } from './FeedbackButton'

const CHOICES = ['like', 'dislike'] as const

interface Props {
  choice?: FeedbackChoice
  onChoose: (choice: FeedbackChoice) => void
  /** The diameter of a button. */
  size: number
  /** The space between the buttons, in units of the kit's spacing. */
  gap: number
}

/** A thumb up and a thumb down, of which one can be selected. */
export const FeedbackButtons = ({ choice, onChoose, size, gap }: Props) => (
  <Flex gap={gap}>
    {CHOICES.map(type => (
      <FeedbackButton
        key={type}
        type={type}
        size={size}
        isSelected={choice === type}
        onPress={() => onChoose(type)}
      />
    ))}
  </Flex>
)
