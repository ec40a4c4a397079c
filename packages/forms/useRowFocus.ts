import { moveFocus } from '@zelto/platform/keyboardFocus'
import { focusField } from '@zelto/platform/scrollIntoView'
import { useContext, useEffect, useRef, useState } from 'react'
import { type View } from 'react-native'
import { listErrorPath } from './engine/answerErrors'
import { FocusTargets } from './focusTargets'
import { noFocusOutline } from './noFocusOutline'

/** Moves the focus in a list of rows after one was removed, and when a submit finds an error of the list as a whole. */
export const useRowFocus = (listName: string) => {
  const rowViews = useRef<(View | null)[]>([])
  const addButton = useRef<View>(null)
  const [lastRemoval, setLastRemoval] = useState<{ index: number }>()

  useEffect(() => {
    // The "Remove" button had the focus, and is gone. So the focus moves to the next row, or to the button "Add" after the last one.
    if (lastRemoval) moveFocus(rowViews.current[lastRemoval.index] ?? addButton.current)
  }, [lastRemoval])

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
    /** Has to be called when a row is removed. */
    onRemove: (index: number) => setLastRemoval({ index }),
  }
}
