import { useAnnounced } from '@zelto/platform/announcements'
import { type ReactNode } from 'react'
import { createParts } from '../../behaviour/createParts'
import { Box, Flex, FlexItem } from '../../core/layout'
import { type ColorToken } from '../../core/tokens'
import { Icon as KitIcon } from '../../icons/Icon'
import { type KitIconName } from '../../icons/iconComponents'
import { type KitMessage, kitMessage } from '../../intl/kitMessage'
import { useZeltoIntl } from '../../intl/useZeltoIntl'
import { ButtonBase, type ButtonProps } from '../button/Button'
import { IconPressable } from '../button/IconPressable'
import { BodyText } from '../text/Text'

type Colors = readonly [background: ColorToken, icon: ColorToken]

const COLORS = {
  default: ['funcBlue100', 'funcBlue700'],
  error: ['funcRed100', 'funcRed700'],
  success: ['funcGreen100', 'funcGreen700'],
  warning: ['funcYellow100', 'funcYellow700'],
} satisfies Record<string, Colors>

const CLOSE = kitMessage('CszZgv', 'Notification close button')

interface Shared {
  variant?: keyof typeof COLORS
  size?: 'small' | 'large'
  title?: KitMessage
  description?: KitMessage
  iconName?: KitIconName
  /** Without it there is no button to close the notification. */
  onClose?: () => void
  action?: ButtonProps
  actionSecondary?: ButtonProps
}
type NotificationProps = Shared & { children?: ReactNode }

const [Provider, useNotificationContext] = createParts<Shared>(
  'Do not use useNotificationContext outside of Notification.Root',
)

/** A server may name a variant that the kit doesn't know. */
const useColors = (): Colors => COLORS[useNotificationContext().variant ?? 'default'] ?? COLORS.default
const useTextSize = () => (useNotificationContext().size === 'small' ? 'small' : 'medium')

const Root = ({ children, ...shared }: NotificationProps) => <Provider value={shared}>{children}</Provider>

/** Screen readers announce an error when it appears. */
const Wrap = ({ children }: { children?: ReactNode }) => {
  const { variant, title, description } = useNotificationContext()
  const { formatMessageAccessibility } = useZeltoIntl()
  const isError = variant === 'error'
  const announced = useAnnounced(
    isError ? [title, description].map(formatMessageAccessibility).filter(Boolean).join(' ') : undefined,
  )
  return (
    <Box {...(isError && announced)} backgroundColor={useColors()[0]} borderRadius="B" padding={2}>
      {children}
    </Box>
  )
}

const Icon = () => {
  const { iconName } = useNotificationContext()
  const stroke = useColors()[1]
  return iconName ? (
    <Box width={24} height={24} testID="notification-icon">
      <KitIcon name={iconName} width={24} height={24} stroke={stroke} />
    </Box>
  ) : null
}

const Title = () => {
  const { title } = useNotificationContext()
  const size = useTextSize()
  return title ? <BodyText weight="bold" color="gray900" size={size} text={title} /> : null
}

const Description = () => {
  const { description } = useNotificationContext()
  const size = useTextSize()
  return description ? <BodyText color="gray900" size={size} text={description} /> : null
}

const Close = () => {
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

const Action = (props: ButtonProps) => <ButtonBase variant="notification" {...props} size="small" />

const ActionConnected = () => {
  const { action } = useNotificationContext()
  return action ? <Action {...action} variant="notification" /> : null
}

const ActionSecondaryConnected = () => {
  const { actionSecondary } = useNotificationContext()
  return actionSecondary ? <Action {...actionSecondary} variant="text" /> : null
}

/** The action stands beside the texts if there is room for it, and two actions always below them. */
const Body = () => {
  const { title, description, action, actionSecondary } = useNotificationContext()
  const isStacked = !!action && !!actionSecondary
  return (
    <Flex {...(isStacked ? { direction: 'column', gap: 1 } : { align: 'center', wrap: 'wrap', gap: 2 })}>
      {(title || description) && (
        <FlexItem grow={1} shrink={1} basis={isStacked ? 'auto' : 120}>
          <Title />
          <Description />
        </FlexItem>
      )}
      {(action || actionSecondary) && (
        <FlexItem shrink={1}>
          <Flex wrap="wrap" gap={1} childrenShrink={1}>
            {action && <ActionConnected />}
            {actionSecondary && <ActionSecondaryConnected />}
          </Flex>
        </FlexItem>
      )}
    </Flex>
  )
}

const Layout = ({ iconName, onClose, action, actionSecondary }: Shared) => (
  <Flex align="center" justify="space-between" gap={2}>
    {iconName && (
      <FlexItem align={action && actionSecondary ? 'flex-start' : 'center'}>
        <Icon />
      </FlexItem>
    )}
    <FlexItem grow={1} shrink={1}>
      <Body />
    </FlexItem>
    {onClose && (
      <FlexItem align="flex-start">
        <Close />
      </FlexItem>
    )}
  </Flex>
)

/** A message among the content of a screen. */
export const Notification = Object.assign(
  (props: Shared) => (
    <Root {...props}>
      <Wrap>
        <Layout {...props} />
      </Wrap>
    </Root>
  ),
  { Root, Wrap, Icon, Title, Description, Close, Action, ActionConnected, ActionSecondaryConnected },
)
