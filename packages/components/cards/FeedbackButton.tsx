import { messages } from '@zelto/translations/messages'
import { PressTarget } from '@zelto/ui-kit/behaviour/PressTarget'
import { Circle } from '@zelto/ui-kit/core/layout'
import { Icon } from '@zelto/ui-kit/icons/Icon'
import { useMessageText } from '../text/useMessageText'

/** For screen readers. Beside the buttons stands a question, such as "Was this helpful?". */
const LABELS = { like: messages.yes, dislike: messages.no }
export type FeedbackChoice = keyof typeof LABELS

interface Props {
  type: FeedbackChoice
  isSelected?: boolean
  onPress: () => void
  /** The diameter. */
  size: number
}

/** A round button with a thumb up or down. */
export const FeedbackButton = ({ type, isSelected = false, onPress, size }: Props) => {
  const iconSize = Math.round((12 * size) / 26)
  return (
    <PressTarget
      accessibilityLabel={useMessageText(LABELS[type])}
      aria-pressed={isSelected}
      // The touchable areas of two neighbours meet between them.
      hitSlop={{ top: 9, bottom: 9, left: 4, right: 4 }}
      onPress={onPress}
    >
      <Circle
        size={size}
        borderWidth="thin"
        borderColor="blueBase"
        backgroundColor={isSelected ? 'blueBase' : 'white'}
      >
        <Icon name={type} stroke={isSelected ? 'white' : 'blueBase'} width={iconSize} height={iconSize} />
      </Circle>
    </PressTarget>
  )
}
