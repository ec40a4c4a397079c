import { useAnnounced } from '@zelto/platform/announcements'
import { type ReactNode } from 'react'
import { Box } from '../../core/layout'
import { Icon } from '../../icons/Icon'
import { kitMessage } from '../../intl/kitMessage'
import { useZeltoIntl } from '../../intl/useZeltoIntl'
import { ButtonBase, type ButtonProps } from '../button/Button'
import { IconPressable } from '../button/IconPressable'
import { BodyText } from '../text/Text'
import { useNotificationColors, useNotificationContext } from './NotificationProvider'

const CLOSE = kitMessage('CszZgv', 'Notification close button')

/** The coloured box around the notification. */
export const NotificationBox = ({ children }: { children?: ReactNode }) => {
  const { variant, title, description } = useNotificationContext()
  const { background } = useNotificationColors()
  const { formatMessageAccessibility } = useZeltoIntl()
  const isError = variant === 'error'
  const texts = [title, description].map(formatMessageAccessibility).filter(Boolean)
  const announcement = useAnnounced(isError ? texts.join(' ') : undefined)
  return (
    <Box {...(isError && announcement)} backgroundColor={background} borderRadius="B" padding={2}>
      {children}
    </Box>
  )
}

export const NotificationIcon = () => {
  const { iconName } = useNotificationContext()
  const { icon: iconColor } = useNotificationColors()
  return iconName ? (
    <Box width={24} height={24} testID="notification-icon">
      <Icon name={iconName} width={24} height={24} stroke={iconColor} />
    </Box>
  ) : null
}

const useTextSize = () => (useNotificationContext().size === 'small' ? 'small' : 'medium')

export const NotificationTitle = () => {
  const { title } = useNotificationContext()
  const size = useTextSize()
  return title ? <BodyText weight="bold" color="gray900" size={size} text={title} /> : null
}

export const NotificationDescription = () => {
  const { description } = useNotificationContext()
  const size = useTextSize()
  return description ? <BodyText color="gray900" size={size} text={description} /> : null
}

export const CloseButton = () => {
  const { onClose } = useNotificationContext()
  const { formatMessageAccessibility } = useZeltoIntl()
  return onClose ? (
    <IconPressable
      accessibilityLabel={formatMessageAccessibility(CLOSE)}
      name="remove"
      width={16}
      height={16}
      stroke="gray900"
      testID="notification-close"
      onPress={onClose}
    />
  ) : null
}

/** A button as it looks in a notification. It is always small. */
export const ActionButton = (props: ButtonProps) => (
  <ButtonBase variant="notification" {...props} size="small" />
)

/** The button for the notification's `action`, which can't have another variant. */
export const PrimaryAction = () => {
  const { action } = useNotificationContext()
  return action ? <ActionButton {...action} variant="notification" /> : null
}

/** The button for the notification's `actionSecondary`. */
export const SecondaryAction = () => {
  const { actionSecondary } = useNotificationContext()
  return actionSecondary ? <ActionButton {...actionSecondary} variant="text" /> : null
}
