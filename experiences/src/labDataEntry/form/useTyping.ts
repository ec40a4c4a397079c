import { afterPress } from '@zelto/platform/pressEnd'
import { useRef, useState } from 'react'

/**
 * Whether somebody is still typing into a field. Its error is shown only afterwards, and only once the press that has left
 * the field has ended: the error moves what stands below it, which may be the very button that is being pressed.
 */
export const useTyping = () => {
  const [isTyping, setTyping] = useState(false)
  const hasFocus = useRef(false)
  const noteFocus = (isFocused: boolean) => {
    hasFocus.current = isFocused
    if (isFocused) setTyping(true)
    // The press may have led back into the field.
    else afterPress(() => setTyping(hasFocus.current))
  }
  return { isTyping, focusEvents: { onFocus: () => noteFocus(true), onBlur: () => noteFocus(false) } }
}
