import { focusFirstField } from '@zelto/platform/firstField'
import { isFocusLost, rememberFocus } from '@zelto/platform/keyboardFocus'
import { type RefObject, useEffect, useRef } from 'react'
import { type View } from 'react-native'

/**
 * Returns a function that remembers the focused button. Call it when a save button is pressed. While the report is being sent,
 * that button is disabled, and browsers take the focus from disabled buttons. Afterwards it gets the focus back, or the first
 * field does if the button has disappeared. If the person has focused another element meanwhile, the focus stays there.
 */
export const useReturningFocus = (fields: RefObject<View | null>, isSending: boolean) => {
  const restoreFocus = useRef<() => void>(undefined)
  useEffect(() => {
    if (isSending || !restoreFocus.current) return
    restoreFocus.current()
    restoreFocus.current = undefined
    if (isFocusLost()) focusFirstField(fields.current)
  }, [isSending, fields])
  return () => {
    restoreFocus.current = rememberFocus()
  }
}
