import { focusFirstField } from '@zelto/platform/firstField'
import { isFocusLost } from '@zelto/platform/keyboardFocus'
import { type RefObject, useEffect, useRef } from 'react'
import { type View } from 'react-native'

/**
 * Moves the focus to the first field or button of a view if a change has removed the focused element, such as a pressed button.
 * Otherwise keyboard users would have to start again at the top of the page. `change` is any value that differs after such a
 * change.
 */
export const useFocusAfterChange = (view: RefObject<View | null>, change: unknown) => {
  const lastChange = useRef(change)
  useEffect(() => {
    if (change !== lastChange.current && isFocusLost()) focusFirstField(view.current)
    lastChange.current = change
  }, [change, view])
}
