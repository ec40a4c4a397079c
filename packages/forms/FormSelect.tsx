import { Select } from '@zelto/ui-kit/components/Select'
import { type ComponentProps } from 'react'
import { type BoundProps, useBoundField } from './useBoundField'

/** A field of a form for one of several options. Without a value it starts with the first one. */
export const FormSelect = ({
  defaultValue,
  ...props
}: BoundProps<ComponentProps<typeof Select>, 'value' | 'onValueChange'>) => {
  const { field, input } = useBoundField({ ...props, defaultValue: defaultValue ?? props.items[0]?.value })
  return <Select {...input} ref={field.ref} value={field.value} onValueChange={field.onChange} />
}
