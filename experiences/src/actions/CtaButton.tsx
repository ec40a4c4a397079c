import { Button, type ButtonProps } from '@zelto/components/buttons/Button'
import { labelColor } from '@zelto/components/buttons/buttonLook'
import { useTheme } from '@zelto/components/styled'
import { PlayIcon } from '@zelto/icons/handDrawnIcons'
import { type MessageDescriptor } from '@zelto/translations/message'

interface Props extends Omit<ButtonProps, 'labelMessage'> {
  labelMessage: MessageDescriptor
}

/**
 * The button that opens what an action is about ("cta" stands for call to action). If it says "Watch", it has a play icon.
 */
export const CtaButton = ({ intent = 'secondary', ...button }: Props) => {
  const color = labelColor(useTheme(), { ...button, intent })
  return (
    <Button
      intent={intent}
      iconBefore={button.labelMessage.defaultMessage === 'Watch' && <PlayIcon color={color} />}
      {...button}
    />
  )
}
