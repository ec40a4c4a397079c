import { moveFocus } from '@zelto/platform/keyboardFocus'
import { scrollIntoView } from '@zelto/platform/scrollIntoView'
import { useEffect, useId, useRef } from 'react'
import { StyleSheet, type View, type ViewProps } from 'react-native'

const styles = StyleSheet.create({ start: { outlineStyle: 'solid', outlineWidth: 0 } })

/**
 * For the view in which pages follow each other: each new page is shown, and read by screen readers, from its beginning.
 * `visit` is another number for each, and 0 for the first page, which begins there anyway.
 */
export const usePageStart = (visit: number) => {
  const id = useId()
  const view = useRef<View>(null)
  useEffect(() => {
    if (!visit) return
    // The focus was on a button of the page before.
    moveFocus(view.current)
    scrollIntoView(id, 'start')
  }, [visit, id])
  return { ref: view, nativeID: id, tabIndex: -1, style: styles.start } satisfies ViewProps & { ref: unknown }
}
