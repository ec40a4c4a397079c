import { type KitMessage } from '../../intl/kitMessage'
import { useZeltoIntl } from '../../intl/useZeltoIntl'
import { Pressable, type PressableProps } from '../Pressable'

export interface ButtonPressableProps extends PressableProps {
  /** What screen readers call the button. The visible label is among the children. */
  text?: KitMessage
}

/** The part of a button that takes the presses. Its children may follow its state: see `ButtonGroup`. */
export const ButtonPressable = ({ text, ...rest }: ButtonPressableProps) => {
  const { formatMessageAccessibility } = useZeltoIntl()
  return <Pressable accessibilityLabel={formatMessageAccessibility(text)} {...rest} />
}
