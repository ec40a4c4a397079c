import { useImperativeHandle, useRef } from 'react'
import { type TextInput } from 'react-native'
import { Input, type InputProps } from './Input'
import { useField } from './useField'

/** An `Input` for one field of the form around it. */
export const InputField = ({ name, inputRef, ...props }: InputProps & { name: string }) => {
  const { value, onChange, onBlur, error, ref } = useField(name)
  const input = useRef<TextInput>(null)
  useImperativeHandle(ref, () => input.current!, [])
  useImperativeHandle(inputRef, () => input.current!, [])
  return (
    <Input
      value={value}
      onChangeText={onChange}
      onBlur={onBlur}
      errorText={error}
      {...props}
      inputRef={input}
    />
  )
}
