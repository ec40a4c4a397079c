import { focusEvents, isFocusLost, moveFocus } from '@zelto/platform/keyboardFocus'
import { useEffect, useRef, useState } from 'react'
import { type View } from 'react-native'

/**
 * Returns the properties for a view that gets the keyboard's focus when the focused element inside it disappears. Without it,
 * a browser would continue at the top of the page.
 */
export const useFocusFallback = () => {
  const ref = useRef<View>(null)
  const [hasFocusInside, setFocusInside] = useState(false)
  // Without dependencies, since any render may remove the focused element. If a child removes it by a state of its own, the
  // focus only moves with the next render of the component that uses this hook.
  useEffect(() => {
    if (hasFocusInside && isFocusLost()) moveFocus(ref.current)
  })
  // Without the role, a screen reader would read out everything in the view when it gets the focus.
  return { ref, role: 'group', tabIndex: -1, ...focusEvents(setFocusInside) } as const
}
