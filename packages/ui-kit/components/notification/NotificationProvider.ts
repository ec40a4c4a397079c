import { createParts } from '../../behaviour/createParts'
import { type ColorToken } from '../../core/tokens'
import { type KitIconName } from '../../icons/iconComponents'
import { type KitMessage } from '../../intl/kitMessage'
import { type ButtonProps } from '../button/Button'

const COLORS = {
  default: { background: 'funcBlue100', icon: 'funcBlue700' },
  error: { background: 'funcRed100', icon: 'funcRed700' },
  success: { background: 'funcGreen100', icon: 'funcGreen700' },
  warning: { background: 'funcYellow100', icon: 'funcYellow700' },
} satisfies Record<string, Record<'background' | 'icon', ColorToken>>

export interface NotificationProps {
  /** Screen readers announce an "error" when it appears. */
  variant?: keyof typeof COLORS
  size?: 'small' | 'large'
  title?: KitMessage
  description?: KitMessage
  iconName?: KitIconName
  /** Called by the close button. Without it there is no such button. */
  onClose?: () => void
  /** The properties of the one or two buttons. */
  action?: ButtonProps
  actionSecondary?: ButtonProps
}

/** Gives the parts of one notification its properties. Each part draws nothing if its property is missing. */
export const [NotificationProvider, useNotificationContext] = createParts<NotificationProps>(
  'Do not use useNotificationContext outside of Notification.Root',
)

/**
 * The colours of the notification. A server may name a variant that the kit doesn't know, which gets the default colours.
 */
export const useNotificationColors = () => {
  const { variant = 'default' } = useNotificationContext()
  return COLORS[variant] ?? COLORS.default
}
