import { focusField } from '@zelto/platform/scrollIntoView'
import { useCallback } from 'react'
import { useController, useFormContext } from 'react-hook-form'
import { useFormFact } from './useFormFact'

/** One field of the enclosing form, by its name: a path such as "shippingAddress.zip" leads into nested values. */
export const useField = (name: string) => {
  // Nothing else is read of the controller: each reader of the form's state is drawn again at every key.
  const { field } = useController({ name })
  const { ref: register } = field
  const ref = useCallback(
    (element: { focus: () => void } | null) => register(element && { focus: () => focusField(element) }),
    [register],
  )
  const form = useFormContext()
  const isTouched = useFormFact(form, () => form.getFieldState(name).isTouched)
  const currentError = useFormFact(form, () => form.getFieldState(name).error?.message)
  // One field's rule may look at another field, so each change checks them all.
  const check = () => void form.trigger()
  return {
    value: field.value,
    onChange: (value: unknown) => {
      form.setValue(name, value, { shouldDirty: true })
      check()
    },
    onBlur: () => {
      field.onBlur()
      check()
    },
    /** For the component that gets the focus when this is the first field with an error on submit. */
    ref,
    /** The field's error, once the person has been there or has tried to submit. */
    error: (isTouched && currentError) || undefined,
    /** The same, but from the first check on. */
    currentError,
  }
}
