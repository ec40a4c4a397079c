import { Select } from '@zelto/ui-kit/components/Select'
import { type ComponentProps } from 'react'
import { type FieldBinding, useBoundField } from './useBoundField'

type Props = FieldBinding & Omit<ComponentProps<typeof Select>, 'value' | 'error' | 'onValueChange'>

/** A field of a form for one of several options. It starts with the first of them. */
export const FormSelect = ({ defaultValue, ...props }: Props) => {
  const { field, input } = useBoundField({ ...props, defaultValue: defaultValue ?? props.items[0]?.value })
  return <Select {...input} value={field.value} onValueChange={field.onChange} />
}
