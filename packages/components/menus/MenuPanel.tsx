import { menuKeys } from '@zelto/platform/arrowKeys'
import { useEscapeKey } from '@zelto/platform/escapeKey'
import { hoverEvents } from '@zelto/platform/hover'
import { moveFocus, rememberFocus } from '@zelto/platform/keyboardFocus'
import { usePaneOnTop } from '@zelto/platform/paneOrder'
import { useCallback, useEffect, useRef } from 'react'
import { View, type ViewProps } from 'react-native'

interface Props extends ViewProps {
  /** Told "no" when the menu is to close, and "yes" when a pointer comes over it. */
  setOpen: (isOpen: boolean) => void
  takesFocus?: boolean
}

/** An open menu around its rows. The focus is in it, and returns to where it was. */
export const MenuPanel = ({ setOpen, takesFocus = true, style, ...rest }: Props) => {
  const panel = useRef<View>(null)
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
