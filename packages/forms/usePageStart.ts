import { moveFocus } from '@zelto/platform/keyboardFocus'
import { scrollIntoView } from '@zelto/platform/scrollIntoView'
import { useEffect, useId, useRef } from 'react'
import { type View, type ViewProps } from 'react-native'
import { noFocusOutline } from './noFocusOutline'

/**
 * Gives the properties for a view that shows one page after the other. When another page appears, browsers scroll to its start,
 * and screen readers begin to read there: the focus was on a button of the previous page.
 *
 * `visit` has to be another number for each page that appears. With 0 nothing moves, for a first page that people see from its
 * start anyway.
 */
export const usePageStart = (visit: number) => {
  const id = useId()
  const view = useRef<View>(null)
  useEffect(() => {
    if (visit === 0) return
    moveFocus(view.current)
    scrollIntoView(id, 'start')
  }, [visit, id])
  return { ref: view, nativeID: id, tabIndex: -1, style: noFocusOutline } satisfies ViewProps & {
    ref: unknown
  }
}
