import { TextArea } from '@zelto/ui-kit/components/input/TextArea'
import { type ComponentProps } from 'react'
import { type FieldBinding, useBoundField } from './useBoundField'

type Props = FieldBinding & Omit<ComponentProps<typeof TextArea>, 'value' | 'error' | 'defaultValue'>

/** A field of a form for several lines of text. */
export const FormTextArea = (props: Props) => {
  const { field, input } = useBoundField(props)
  const { ref, value, onChange, onBlur } = field
  return <TextArea {...input} {...{ ref, onBlur }} value={value || ''} onChangeText={onChange} />
}
