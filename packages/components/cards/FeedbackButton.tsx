import { messages } from '@zelto/translations/messages'
import { PressTarget } from '@zelto/ui-kit/behaviour/PressTarget'
import { Circle } from '@zelto/ui-kit/core/layout'
import { Icon } from '@zelto/ui-kit/icons/Icon'
import { useMessageText } from '../text/useMessageText'

/** They answer the question beside them. */
const LABELS = { like: messages.yes, dislike: messages.no }
export type FeedbackChoice = keyof typeof LABELS

interface Props {
  type: FeedbackChoice
  isSelected?: boolean
  onPress: () => void
  /** The diameter. */
  size: number
}

export const FeedbackButton = ({ type, isSelected = false, onPress, size }: Props) => {
  const side = Math.round((12 * size) / 26)
  return (
    <PressTarget
      accessibilityLabel={useMessageText(LABELS[type])}
      aria-pressed={isSelected}
      // Up to its neighbour.
      hitSlop={{ top: 9, bottom: 9, left: 4, right: 4 }}
      onPress={onPress}
    >
      <Circle
        size={size}
        borderWidth="thin"
        borderColor="blueBase"
        backgroundColor={isSelected ? 'blueBase' : 'white'}
      >
        <Icon name={type} stroke={isSelected ? 'white' : 'blueBase'} width={side} height={side} />
      </Circle>
    </PressTarget>
  )
}
