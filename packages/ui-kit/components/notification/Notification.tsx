import { type ReactNode } from 'react'
import { Flex, FlexItem } from '../../core/layout'
import {
  NotificationAction,
  NotificationClose,
  NotificationDescription,
  NotificationIcon,
  NotificationTitle,
  NotificationWrap,
  PrimaryAction,
  SecondaryAction,
} from './notificationParts'
import { type NotificationProps, NotificationProvider, useNotificationContext } from './NotificationProvider'

/**
 * The texts and the buttons. A single button is beside the texts if there is room for it, and two are always below them.
 */
const TextsAndActions = ({ hasTwoActions }: { hasTwoActions: boolean }) => {
  const { title, description, action, actionSecondary } = useNotificationContext()
  const layout = hasTwoActions
    ? ({ direction: 'column', gap: 1 } as const)
    : ({ align: 'center', wrap: 'wrap', gap: 2 } as const)
  return (
    <Flex {...layout}>
      {(title || description) && (
        <FlexItem grow={1} shrink={1} basis={hasTwoActions ? 'auto' : 120}>
          <NotificationTitle />
          <NotificationDescription />
        </FlexItem>
      )}
      {(action || actionSecondary) && (
        <FlexItem shrink={1}>
          {/* A part that draws nothing would still get a gap, so it is left out. */}
          <Flex wrap="wrap" gap={1} childrenShrink={1}>
            {action && <PrimaryAction />}
            {actionSecondary && <SecondaryAction />}
          </Flex>
        </FlexItem>
      )}
    </Flex>
  )
}

const Layout = () => {
  const { iconName, onClose, action, actionSecondary } = useNotificationContext()
  const hasTwoActions = !!action && !!actionSecondary
  return (
    <Flex align="center" justify="space-between" gap={2}>
      {iconName && (
        <FlexItem align={hasTwoActions ? 'flex-start' : 'center'}>
          <NotificationIcon />
        </FlexItem>
      )}
      <FlexItem grow={1} shrink={1}>
        <TextsAndActions hasTwoActions={hasTwoActions} />
      </FlexItem>
      {onClose && (
        <FlexItem align="flex-start">
          <NotificationClose />
        </FlexItem>
      )}
    </Flex>
  )
}

const Root = ({ children, ...notification }: NotificationProps & { children?: ReactNode }) => (
  <NotificationProvider value={notification}>{children}</NotificationProvider>
)

/**
 * An inline message on a screen, with an icon and up to two buttons. Callers that need another layout put the parts together
 * themselves, inside a `Notification.Root`, which takes the same properties.
 */
export const Notification = Object.assign(
  (props: NotificationProps) => (
    <Root {...props}>
      <NotificationWrap>
        <Layout />
      </NotificationWrap>
    </Root>
  ),
  {
    Root,
    Wrap: NotificationWrap,
    Icon: NotificationIcon,
    Title: NotificationTitle,
    Description: NotificationDescription,
    Close: NotificationClose,
    Action: NotificationAction,
    ActionConnected: PrimaryAction,
    ActionSecondaryConnected: SecondaryAction,
  },
)
