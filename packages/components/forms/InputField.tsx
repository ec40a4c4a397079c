import { Input, type InputProps } from './Input'
import { useInputField } from './useInputField'

/** An `Input` for the field `name` of the enclosing form. */
export const InputField = ({ name, inputRef, ...props }: InputProps & { name: string }) => (
  <Input {...useInputField(name, inputRef)} {...props} />
)
