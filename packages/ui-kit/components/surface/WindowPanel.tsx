import { type ReactNode } from 'react'
import { ScrollView } from 'react-native'
import { Box } from '../../core/layout'
import { type RadiusProps } from '../../core/radiusStyle'
import { spacing } from '../../core/tokens'
import { type BoxLook } from '../../core/viewStyle'
import { IconPressable } from '../button/IconPressable'
import { Shadow } from './Shadow'

interface WindowPanelProps extends BoxLook {
  radii: RadiusProps
  /** Called by the close button. Without it there is no such button. */
  onClose?: () => void
  closeLabel: string
  children?: ReactNode
}

/** The white surface of a window, with its close button. Content that is too high for the window scrolls. */
export const WindowPanel = ({ radii, onClose, closeLabel, children, ...look }: WindowPanelProps) => (
  <Shadow shrink {...radii}>
    <Box shrink backgroundColor="white" overflow="hidden" {...radii} {...look}>
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={{ flexGrow: 1 }}>
        {children}
      </ScrollView>
      {onClose && (
        <Box position="absolute" top={spacing(2)} right={spacing(2)}>
          <IconPressable
            accessibilityLabel={closeLabel}
            name="remove"
            width={16}
            height={16}
            onPress={onClose}
          />
        </Box>
      )}
    </Box>
  </Shadow>
)
