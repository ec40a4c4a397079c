import { focusFirstField } from '@zelto/platform/firstField'
import { isFocusLost, rememberFocus } from '@zelto/platform/keyboardFocus'
import { type RefObject, useEffect, useRef } from 'react'
import { type View } from 'react-native'

/**
 * While a report is sent, the button that was pressed is disabled, and a browser takes the focus off it. Afterwards the
 * focus returns there, or to the first field, if the button is gone. Gives `rememberButton`, to be called at the press.
 */
export const useReturningFocus = (fields: RefObject<View | null>, isSending: boolean) => {
  const returnFocus = useRef<() => void>(undefined)
  useEffect(() => {
    if (isSending || !returnFocus.current) return
    returnFocus.current()
    returnFocus.current = undefined
    if (isFocusLost()) focusFirstField(fields.current)
  }, [isSending, fields])
  const rememberButton = () => {
    returnFocus.current = rememberFocus()
  }
  return rememberButton
}
