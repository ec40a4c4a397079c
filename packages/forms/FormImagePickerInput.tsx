import { ImagePicker } from '@zelto/ui-kit/components/imagePicker/ImagePicker'
import { type ComponentProps } from 'react'
import { type FieldBinding, useBoundField } from './useBoundField'

type Props = FieldBinding & Omit<ComponentProps<typeof ImagePicker>, 'value' | 'error' | 'onChange'>

/** A field of a form for one picture. Its value is the address of the picture, or "" after the person has removed it. */
export const FormImagePickerInput = (props: Props) => {
  const { field, input } = useBoundField(props)
  return <ImagePicker {...input} value={field.value} onChange={field.onChange} />
}
