import { Button, type ButtonProps } from '@zelto/components/buttons/Button'
import { PlayIcon } from '@zelto/icons/handDrawnIcons'
import { type MessageDescriptor } from '@zelto/translations/message'

interface Props extends Omit<ButtonProps, 'labelMessage'> {
  labelMessage: MessageDescriptor
}

/**
 * The button that opens what an action is about ("cta" stands for call to action). If it says "Watch", it has a play icon.
 */
export const CtaButton = (button: Props) => (
  <Button
    intent="secondary"
    iconBefore={button.labelMessage.defaultMessage === 'Watch' && <PlayIcon />}
    {...button}
  />
)
