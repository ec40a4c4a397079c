import { useFormFact } from '@zelto/components/forms/useFormFact'
import { hideKeyboard } from '@zelto/platform/keyboard'
import { moveFocus } from '@zelto/platform/keyboardFocus'
import { focusField } from '@zelto/platform/scrollIntoView'
import { isEmpty } from '@zelto/utils/values'
import { useContext, useEffect, useRef, useState } from 'react'
import { useFieldArray, useFormContext, useFormState } from 'react-hook-form'
import { type View } from 'react-native'
import { listErrorPath } from './engine/answerErrors'
import { FocusTargets } from './focusTargets'

/** The rows of a list in the form around it, for the component that draws them. `newRow` has the values of a new row. */
export const useRows = (name: string, newRow: object, onChange?: () => void) => {
  const form = useFormContext()
  const { submitCount } = useFormState()
  const { fields, append, remove } = useFieldArray({ name })
  const error = useFormFact(form, ({ getFieldState }) => getFieldState(listErrorPath(name)).error?.message)
  const focusTargets = useContext(FocusTargets)
  // If the server has left out the questions of a row, a new row has no values, and its box would be empty. So no row is shown,
  // and none can be added.
  const hasNoQuestions = isEmpty(newRow)
  const rows = useRef<(View | null)[]>([])
  const addButton = useRef<View>(null)
  const [removed, setRemoved] = useState<{ index: number }>()
  useEffect(() => {
    // The focus was on the "Remove" button of the row. Now it goes to the next row, or to "Add".
    if (removed) moveFocus(rows.current[removed.index] ?? addButton.current)
  }, [removed])
  useEffect(() => {
    const targets = focusTargets.current
    targets.set(listErrorPath(name), () => addButton.current && focusField(addButton.current))
    return () => void targets.delete(listErrorPath(name))
  }, [focusTargets, name])
  return {
    rows: (hasNoQuestions ? [] : fields).map(({ id }, index) => ({
      key: id,
      path: `${name}.${index}`,
      /** For the frame of the row, which needs a `tabIndex` of -1. */
      ref: (row: View | null) => {
        rows.current[index] = row
      },
      remove: () => {
        // With its field gone, Android would move the cursor into another one.
        hideKeyboard()
        remove(index)
        setRemoved({ index })
        onChange?.()
      },
    })),
    /** The focus goes to the first field of the new row. */
    add: () => {
      if (hasNoQuestions) return
      append(newRow)
      onChange?.()
    },
    addButton,
    /** What is wrong with the list itself, once the form was submitted. Each row shows its own errors. */
    error: submitCount > 0 ? error : undefined,
  }
}
