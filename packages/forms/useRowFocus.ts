import { moveFocus } from '@zelto/platform/keyboardFocus'
import { focusField } from '@zelto/platform/scrollIntoView'
import { useContext, useEffect, useRef, useState } from 'react'
import { type View } from 'react-native'
import { listErrorPath } from './engine/answerErrors'
import { FocusTargets } from './errorFocus'
import { noFocusOutline } from './noFocusOutline'

/**
 * Moves the focus within a list of rows: to another row after one was removed, and to the button "Add" if a submit finds that
 * the list as a whole is wrong, such as an empty one.
 */
export const useRowFocus = (listName: string) => {
  const rowViews = useRef<(View | null)[]>([])
  const addButton = useRef<View>(null)
  const [lastRemoval, setLastRemoval] = useState<{ index: number }>()

  useEffect(() => {
    // Runs after React has removed the row. The focus was on its "Remove" button, and moves to the next row, or to "Add" if there
    // is none.
    if (lastRemoval) moveFocus(rowViews.current[lastRemoval.index] ?? addButton.current)
  }, [lastRemoval])

  // After a submit with errors, the page calls the function that is registered for the path of the first error (`useErrorFocus`).
  const focusTargets = useContext(FocusTargets)
  useEffect(() => {
    const targets = focusTargets.current
    const errorPath = listErrorPath(listName)
    targets.set(errorPath, () => addButton.current && focusField(addButton.current))
    return () => void targets.delete(errorPath)
  }, [focusTargets, listName])

  return {
    addButton,
    /** The properties for the view around a row. */
    viewProps: (index: number) => ({
      ref: (view: View | null) => {
        rowViews.current[index] = view
      },
      tabIndex: -1 as const,
      style: noFocusOutline,
    }),
    /** Call it in the event handler that removes the row, so that React renders both together. */
    onRemove: (index: number) => setLastRemoval({ index }),
  }
}
