import { type Ref, useImperativeHandle, useRef } from 'react'
import { type TextInput } from 'react-native'
import { useField } from './useField'

/** What an `Input` needs for one field of the form around it. The caller's own properties come after it. */
export const useInputField = (name: string, inputRef?: Ref<TextInput>) => {
  const { value, onChange, onBlur, error, ref } = useField(name)
  const input = useRef<TextInput>(null)
  useImperativeHandle(ref, () => input.current!, [])
  useImperativeHandle(inputRef, () => input.current!, [])
  return { value, onChangeText: onChange, onBlur, errorText: error, inputRef: input }
}
