import { type ReactNode, useState } from 'react'
import { View, type ViewStyle } from 'react-native'
import { useTheme } from '../styled'
import { MenuPanel } from './MenuPanel'

export const Position = { FIXED: 'fixed', ABSOLUTE: 'absolute' } as const

interface Props {
  isMenuVisible: boolean
  /**
   * Called with false when a pointer leaves the menu or a key closes it, and with true when a pointer comes over the menu.
   */
  setIsMenuVisible: (isVisible: boolean) => void
  /** The size and place of the menu. Without `top` and `bottom`, or if they are 0, it opens below the element before it. */
  styleOptions?: {
    width?: number
    /** Only browsers know "fixed". */
    position?: (typeof Position)[keyof typeof Position]
    top?: number
    bottom?: number
    left?: number
    right?: number
    overflow?: ViewStyle['overflow']
  }
  /** The name of the menu for screen readers. */
  accessibilityLabel?: string
  /** A `MenuOption` for each row. */
  children?: ReactNode
}

/** A menu that the caller opens and closes. */
export const DropdownMenu = ({
  isMenuVisible,
  setIsMenuVisible,
  styleOptions = {},
  accessibilityLabel,
  children,
}: Props) => {
  const theme = useTheme()
  // A menu that a person opens gets the focus. One that is open from the start doesn't take it away from the page.
  const [isOpenFromStart, setOpenFromStart] = useState(isMenuVisible)
  if (isOpenFromStart && !isMenuVisible) setOpenFromStart(false)
  if (!isMenuVisible) return null

  const { width = 300, position = Position.ABSOLUTE, overflow = 'hidden', ...edges } = styleOptions
  return (
    // With "static", this view has no effect on where the menu is: the edges are measured from a view further out.
    <View style={{ position: 'static' }}>
      <MenuPanel
        testID="options-menu"
        accessibilityLabel={accessibilityLabel}
        setOpen={setIsMenuVisible}
        takesFocus={!isOpenFromStart}
        style={{
          width,
          position: position as 'absolute',
          overflow,
          // An edge of 0 counts as not set.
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
