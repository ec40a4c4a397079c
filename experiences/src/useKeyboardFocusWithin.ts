import { isKeyboardFocusShown } from '@zelto/platform/keyboardFocus'
import { useState } from 'react'

/**
 * Tells whether something within a view has the focus of the keyboard. If the view then replaces its content, the focus has to be
 * moved to the new one, or it would get lost together with the button that has it. Pass the `focusEvents` to the view.
 */
export const useKeyboardFocusWithin = () => {
  const [focus] = useState(() => {
    let isWithin = false
    return {
      hasKeyboardFocus: () => isWithin,
      focusEvents: {
        onFocus: () => {
          isWithin = isKeyboardFocusShown()
        },
        onBlur: () => {
          isWithin = false
        },
      },
    }
  })
  return focus
}
