import { focusField } from '@zelto/platform/scrollIntoView'
import { useCallback } from 'react'
import { useController, useFormContext } from 'react-hook-form'
import { useFormFact } from './useFormFact'

/** Binds a component to a field of the enclosing form. A name such as "shippingAddress.zip" leads into nested values. */
export const useField = (name: string) => {
  // Only `field` is read here: reading `fieldState` would render the component again at every key press in the whole form.
  const { field } = useController({ name })
  const { ref: register } = field
  const ref = useCallback(
    (element: { focus: () => void } | null) => register(element && { focus: () => focusField(element) }),
    [register],
  )
  const form = useFormContext()
  const isTouched = useFormFact(form, () => form.getFieldState(name).isTouched)
  const currentError = useFormFact(form, () => form.getFieldState(name).error?.message)
  // Validates all fields, because the rule of another one may depend on this value.
  const validateForm = () => void form.trigger()
  return {
    value: field.value,
    onChange: (value: unknown) => {
      form.setValue(name, value, { shouldDirty: true })
      validateForm()
    },
    onBlur: () => {
      field.onBlur()
      validateForm()
    },
    /** For the element that gets the focus if this is the first field with an error after a submit. */
    ref,
    /** The error text, but only after the person has left the field or tried to submit. */
    error: (isTouched && currentError) || undefined,
    /** The error text from the first validation on. */
    currentError,
  }
}
