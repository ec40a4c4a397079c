import { type ReactNode, useState } from 'react'
import { View, type ViewStyle } from 'react-native'
import { useTheme } from '../styled'
import { MenuPanel } from './MenuPanel'

export const Position = { FIXED: 'fixed', ABSOLUTE: 'absolute' } as const

interface Props {
  isMenuVisible: boolean
  /** Told "no" when a pointer leaves the menu, and when a key closes it. */
  setIsMenuVisible: (isVisible: boolean) => void
  /** An edge that is 0 isn't set. */
  styleOptions?: {
    width?: number
    position?: (typeof Position)[keyof typeof Position]
    top?: number
    bottom?: number
    left?: number
    right?: number
    overflow?: ViewStyle['overflow']
  }
  /** For screen readers. */
  accessibilityLabel?: string
  /** Rows, each a `MenuOption`. */
  children?: ReactNode
}

/** A menu that its caller opens, and that closes when the pointer leaves it. */
export const DropdownMenu = ({
  isMenuVisible,
  setIsMenuVisible,
  styleOptions = {},
  accessibilityLabel,
  children,
}: Props) => {
  const theme = useTheme()
  // One that nobody had to open leaves the focus where it is.
  const [isNew, setNew] = useState(isMenuVisible)
  if (isNew && !isMenuVisible) setNew(false)
  if (!isMenuVisible) return null
  const { width = 300, position = Position.ABSOLUTE, overflow = 'hidden', ...edges } = styleOptions
  return (
    // Where no edge is set, the menu starts at this view: below what stands before it.
    <View style={{ position: 'static' }}>
      <MenuPanel
        testID="options-menu"
        accessibilityLabel={accessibilityLabel}
        setOpen={setIsMenuVisible}
        takesFocus={!isNew}
        style={{
          width,
          // Only browsers know "fixed".
          position: position as 'absolute',
          overflow,
          top: edges.top || undefined,
          bottom: edges.bottom || undefined,
          left: edges.left || undefined,
          right: edges.right || undefined,
          backgroundColor: theme.menubuttonBodyBackgroundColor,
          borderStyle: theme.menubuttonMainBorderStyle as 'solid',
          borderWidth: theme.menubuttonMainBorderWidth,
          borderColor: theme.menubuttonMainBorderColor,
          borderRadius: 5,
          boxShadow: '0 2px 12px rgba(0, 0, 0, 0.15)',
        }}
      >
        {children}
      </MenuPanel>
    </View>
  )
}
