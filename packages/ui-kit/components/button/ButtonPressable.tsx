import { tID } from '../../core/tID'
import { type KitMessage } from '../../intl/kitMessage'
import { useZeltoIntl } from '../../intl/useZeltoIntl'
import { Pressable, type PressableProps } from '../Pressable'

export interface ButtonPressableProps extends PressableProps {
  /** What a screen reader says. */
  text?: KitMessage
}

export const ButtonPressable = ({ text, testID, ...rest }: ButtonPressableProps) => (
  <Pressable
    accessibilityLabel={useZeltoIntl().formatMessageAccessibility(text)}
    {...rest}
    testID={tID(testID)}
  />
)
