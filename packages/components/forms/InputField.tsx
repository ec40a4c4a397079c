import { Input, type InputProps } from './Input'
import { useField } from './useField'

/** An `Input` for one field of the form around it. */
export const InputField = ({ name, ...props }: InputProps & { name: string }) => {
  const { value, onChange, onBlur, error } = useField(name)
  return <Input value={value} onChangeText={onChange} onBlur={onBlur} errorText={error} {...props} />
}
