import { useSafeAreaInsets } from '@zelto/platform/safeArea'
import { type ReactNode } from 'react'
import { useWindowDimensions, View } from 'react-native'
import { ModalWindow } from '../../behaviour/ModalWindow'
import { Flex, Overlay } from '../../core/layout'
import { WindowPanel } from './WindowPanel'

interface BottomSheetProps {
  isOpen: boolean
  /** Called by the close button, by the back button and by Escape. Without it there is no close button. */
  onClose?: () => void
  /** What screen readers call the sheet. */
  accessibilityLabel?: string
  children?: ReactNode
}

/** A window at the lower edge of the screen. */
export const BottomSheet = ({ children, ...shared }: BottomSheetProps) => {
  const { width, height } = useWindowDimensions()
  const { top, right, bottom, left } = useSafeAreaInsets()
  return (
    <ModalWindow {...shared} isTransparent>
      <Overlay backgroundAlpha={0.4} />
      <Flex direction="column" height="100%" align="center" justify="flex-end" paddingTop={3}>
        <WindowPanel
          radii={{ borderTopRadius: 'D' }}
          minHeight={160}
          maxHeight={height - top}
          // Leaves out the notch of a phone that is held sideways, and as much on the other side.
          width={width - 2 * Math.max(left, right)}
          onClose={shared.onClose}
          closeLabel="Close Bottom Sheet"
        >
          <View style={{ flexGrow: 1, paddingBottom: bottom }}>{children}</View>
        </WindowPanel>
      </Flex>
    </ModalWindow>
  )
}
