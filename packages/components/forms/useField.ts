import { useController, useFormContext } from 'react-hook-form'

/** One field of the enclosing form, by its name: a path such as "shippingAddress.zip" leads into nested values. */
export const useField = (name: string) => {
  const { field, fieldState, formState } = useController({ name })
  const { setValue, trigger } = useFormContext()
  // One field's rule may look at another field, so each change checks them all.
  const check = () => void trigger()
  const isTouched = fieldState.isTouched || formState.submitCount > 0
  const currentError = fieldState.error?.message
  return {
    value: field.value,
    onChange: (value: unknown) => {
      setValue(name, value, { shouldDirty: true })
      check()
    },
    onBlur: () => {
      field.onBlur()
      check()
    },
    /** For the component that gets the focus when this is the first field with an error on submit. */
    ref: field.ref,
    /** The field's error, once the person has been there or has tried to submit. */
    error: (isTouched && currentError) || undefined,
    /** The same, but from the first check on. */
    currentError,
  }
}
