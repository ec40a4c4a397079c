import { moveFocus } from '@zelto/platform/keyboardFocus'
import { platformName } from '@zelto/platform/name'
import { scrollIntoView } from '@zelto/platform/scrollIntoView'
import { useEffect, useId, useRef } from 'react'
import { type View, type ViewProps } from 'react-native'
import { noFocusOutline } from './noFocusOutline'

/** Phones may draw a page only after React's effects have run, and until then it can't get the screen reader's focus. */
const FOCUS_DELAY_MS = platformName === 'web' ? 0 : 100

/**
 * Gives the properties for the view around a page. When another page appears, browsers scroll to its start, and screen readers
 * begin to read there: the focus was on a button of the previous page.
 *
 * `visit` has to be another number for each page that appears. With 0 nothing moves, for a first page that people see from its
 * start anyway. Give the view the `visit` as its key, too: some screen readers say nothing when the focus comes to a view that
 * they know from the page before.
 */
export const usePageStart = (visit: number) => {
  const id = useId()
  const view = useRef<View>(null)
  useEffect(() => {
    if (visit === 0) return
    scrollIntoView(id, 'start')
    const timer = setTimeout(() => moveFocus(view.current), FOCUS_DELAY_MS)
    return () => clearTimeout(timer)
  }, [visit, id])
  return { ref: view, nativeID: id, tabIndex: -1, style: noFocusOutline } satisfies ViewProps & {
    ref: unknown
  }
}
