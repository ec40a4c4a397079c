import { menuKeys } from '@zelto/platform/arrowKeys'
import { useEscapeKey } from '@zelto/platform/escapeKey'
import { hoverEvents } from '@zelto/platform/hover'
import { moveFocus, rememberFocus } from '@zelto/platform/keyboardFocus'
import { usePaneOnTop } from '@zelto/platform/paneOrder'
import { useCallback, useEffect, useRef } from 'react'
import { View, type ViewProps } from 'react-native'

interface Props extends Pick<ViewProps, 'testID' | 'accessibilityLabel' | 'style' | 'children'> {
  /**
   * Called with false when the menu has to close: a pointer has left it, or the person has pressed Escape or Tab. Called
   * with true when a pointer comes over it.
   */
  setOpen: (isOpen: boolean) => void
  /** Whether the menu gets the focus when it appears. */
  takesFocus?: boolean
}

/** An open menu, around its `MenuRow`s. When it disappears, the focus returns to the element that had it before. */
export const MenuPanel = ({ setOpen, takesFocus = true, style, ...rest }: Props) => {
  const panel = useRef<View>(null)
  // In a browser, the `zIndex` below would only count among the menu's neighbours. With this hook it counts among all that scrolls with it.
  usePaneOnTop(panel)
  const close = useCallback(() => setOpen(false), [setOpen])
  useEscapeKey(close)
  useEffect(() => {
    const returnFocus = rememberFocus()
    if (takesFocus) moveFocus(panel.current)
    return returnFocus
  }, [takesFocus])
  return (
    <View
      {...rest}
      {...hoverEvents(setOpen)}
      {...menuKeys(close)}
      ref={panel}
      role="menu"
      tabIndex={-1}
      style={[{ zIndex: 999 }, style]}
    />
  )
}
