import { useFormFact } from '@zelto/components/forms/useFormFact'
import { hideKeyboard } from '@zelto/platform/keyboard'
import { isEmpty } from '@zelto/utils/values'
import { useFieldArray, useFormContext, useFormState } from 'react-hook-form'
import { listErrorPath } from './engine/answerErrors'
import { useRowFocus } from './useRowFocus'

/**
 * The rows of a list in the enclosing react-hook-form, for the component that shows them. `newRow` has the values with which an
 * added row starts. `onChange` is called after a row was added or removed.
 */
export const useRows = (name: string, newRow: object, onChange?: () => void) => {
  const form = useFormContext()
  const { submitCount } = useFormState()
  const { fields, append, remove } = useFieldArray({ name })
  const error = useFormFact(form, ({ getFieldState }) => getFieldState(listErrorPath(name)).error?.message)
  const focus = useRowFocus(name)

  // The server may have left out the questions of a row. All rows would be empty boxes, so none is shown or added.
  const hasNoQuestions = isEmpty(newRow)

  const removeRow = (index: number) => {
    // The text field with the cursor may be in this row. If it went away with the keyboard open, Android would move the cursor
    // into another field.
    hideKeyboard()
    remove(index)
    focus.onRemove(index)
    onChange?.()
  }

  return {
    rows: (hasNoQuestions ? [] : fields).map(({ id }, index) => ({
      key: id,
      /** The path of the row's fields: "surgeries.0" for the field "surgeries.0.name". */
      path: `${name}.${index}`,
      viewProps: focus.viewProps(index),
      remove: () => removeRow(index),
    })),
    /** Adds a row. By default, `append` also moves the focus to the first field of the new row. */
    add: () => {
      if (hasNoQuestions) return
      append(newRow)
      onChange?.()
    },
    /** The ref for the button that calls `add`. */
    addButton: focus.addButton,
    /** What is wrong with the list as a whole, from the first submit on. The fields in the rows show their own errors. */
    error: submitCount > 0 ? error : undefined,
  }
}
