import { afterPress } from '@zelto/platform/pressEnd'
import { useRef, useState } from 'react'

/**
 * Whether somebody types into a field, whose error appears only after that. The press that leaves the field ends first: an
 * error moves what stands below it, perhaps just what is being pressed.
 */
export const useTyping = () => {
  const [isTyping, setTyping] = useState(false)
  const hasFocus = useRef(false)
  const follow = (isFocused: boolean) => {
    hasFocus.current = isFocused
    if (isFocused) setTyping(true)
    // The press may end in the field again.
    else afterPress(() => setTyping(hasFocus.current))
  }
  return { isTyping, focusEvents: { onFocus: () => follow(true), onBlur: () => follow(false) } }
}
