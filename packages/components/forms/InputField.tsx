import { Input, type InputProps } from './Input'
import { useInputField } from './useInputField'

/** An `Input` for one field of the form around it. */
export const InputField = ({ name, inputRef, ...props }: InputProps & { name: string }) => (
  <Input {...useInputField(name, inputRef)} {...props} />
)
