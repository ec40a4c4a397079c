import { afterPress } from '@zelto/platform/pressEnd'
import { useRef, useState } from 'react'

/**
 * Returns whether staff are still typing in a field, whose error is hidden until then, and the event handlers for that field.
 *
 * Pressing a button takes the focus from the field. `isTyping` only becomes false when that press has ended: the error text moves
 * everything below it, and the press would miss the button.
 */
export const useTyping = () => {
  const [isTyping, setTyping] = useState(false)
  const hasFocus = useRef(false)
  const updateFocus = (isFocused: boolean) => {
    hasFocus.current = isFocused
    if (isFocused) setTyping(true)
    // By then, the field may have the focus again.
    else afterPress(() => setTyping(hasFocus.current))
  }
  return { isTyping, focusEvents: { onFocus: () => updateFocus(true), onBlur: () => updateFocus(false) } }
}
