import { TextInput } from '@zelto/ui-kit/components/input/TextInputBase'
import { type ComponentProps } from 'react'
import { type FieldBinding, useBoundField } from './useBoundField'

type Props = FieldBinding & Omit<ComponentProps<typeof TextInput>, 'value' | 'error' | 'defaultValue'>

/** A field of a form for one line of text. */
export const FormTextInput = (props: Props) => {
  const { field, input } = useBoundField(props)
  const { ref, value, onChange, onBlur } = field
  return (
    <TextInput {...input} {...{ ref, onBlur }} value={value || ''} onChangeText={text => onChange(text)} />
  )
}
