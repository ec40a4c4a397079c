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

// The parts of a `Notification`. Except for `NotificationAction`, they read their texts and properties from the notification
// around them, and draw nothing if those are missing.

const CLOSE = kitMessage('CszZgv', 'Notification close button')

/** The coloured box around the notification. Screen readers announce the texts of an error when it appears. */
export const NotificationWrap = ({ children }: { children?: ReactNode }) => {
  const { variant, title, description } = useNotificationContext()
  const { background } = useNotificationColors()
  const { formatMessageAccessibility } = useZeltoIntl()
  const isError = variant === 'error'
  const texts = [title, description].map(formatMessageAccessibility).filter(Boolean)
  const announcementProps = useAnnounced(isError ? texts.join(' ') : undefined)
  return (
    <Box {...(isError && announcementProps)} backgroundColor={background} borderRadius="D" padding={2}>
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

export const NotificationClose = () => {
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

/** A small button in the colours of a notification. The caller passes its text and its other properties. */
export const NotificationAction = (props: ButtonProps) => (
  <ButtonBase variant="notification" {...props} size="small" />
)

/** The button for the notification's `action`. It always has the colours of a notification. */
export const PrimaryAction = () => {
  const { action } = useNotificationContext()
  return action ? <NotificationAction {...action} variant="notification" /> : null
}

/** The button for the notification's `actionSecondary`. It never has a frame. */
export const SecondaryAction = () => {
  const { actionSecondary } = useNotificationContext()
  return actionSecondary ? <NotificationAction {...actionSecondary} variant="text" /> : null
}
