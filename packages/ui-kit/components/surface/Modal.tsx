import { type ReactNode } from 'react'
import { useWindowDimensions } from 'react-native'
import { createParts } from '../../behaviour/createParts'
import { ModalWindow } from '../../behaviour/ModalWindow'
import { Flex, Overlay } from '../../core/layout'
import { spacing } from '../../core/tokens'
import { WindowPanel } from './WindowPanel'

interface Shared {
  isOpen: boolean
  /** Called by the close button, by the back button and by Escape. Without it there is no close button. */
  onClose?: () => void
  /** Called by the back button and by Escape in place of `onClose`, for content that has a close button of its own. */
  onRequestClose?: () => void
  /** What screen readers call the window. */
  accessibilityLabel?: string
}
type ModalProps = Shared & { children?: ReactNode }

const [Provider, useModalContext] = createParts<Shared>(
  '`useModalContext` must be used within a `Modal.Root`',
)

const Root = ({ children, ...shared }: ModalProps) => <Provider value={shared}>{children}</Provider>

const ModalOverlay = ({ children }: { children?: ReactNode }) => {
  const { onClose, onRequestClose = onClose, ...shared } = useModalContext()
  return (
    <ModalWindow {...shared} onClose={onRequestClose} isTransparent>
      <Overlay backgroundAlpha={0.4} />
      {children}
    </ModalWindow>
  )
}

const Content = ({ children }: { children?: ReactNode }) => {
  const { onClose } = useModalContext()
  const { width } = useWindowDimensions()
  return (
    <Flex direction="column" height="100%" align="center" justify="center" padding={3}>
      <WindowPanel
        radii={{ borderRadius: 'D' }}
        minWidth={240}
        minHeight={240}
        maxWidth={width - 2 * spacing(3)}
        onClose={onClose}
        closeLabel="Close modal"
      >
        {children}
      </WindowPanel>
    </Flex>
  )
}

/**
 * A window in the middle of the screen. Its parts are there for callers that need another layout: they belong into a
 * `Modal.Root`.
 */
export const Modal = Object.assign(
  ({ children, ...shared }: ModalProps) => (
    <Root {...shared}>
      <ModalOverlay>
        <Content>{children}</Content>
      </ModalOverlay>
    </Root>
  ),
  { Root, Overlay: ModalOverlay, Content },
)
