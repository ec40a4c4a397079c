import { type Ref, useImperativeHandle, useRef } from 'react'
import { type TextInput } from 'react-native'
import { useField } from './useField'

/**
 * Returns the props that bind an `Input` to a field of the enclosing form. `inputRef` is the caller's own ref to the input.
 */
export const useInputField = (name: string, inputRef?: Ref<TextInput>) => {
  const { value, onChange, onBlur, error, ref } = useField(name)
  // The form and the caller both need the element, but an input takes only one ref.
  const input = useRef<TextInput>(null)
  useImperativeHandle(ref, () => input.current!, [])
  useImperativeHandle(inputRef, () => input.current!, [])
  return { value, onChangeText: onChange, onBlur, errorText: error, inputRef: input }
}
