import { CheckboxButtonList } from '@zelto/ui-kit/components/choice/checkboxLists'
import { Checkbox, CheckboxButton } from '@zelto/ui-kit/components/choice/Choice'
import { RadioInputButtonList, RadioInputList } from '@zelto/ui-kit/components/choice/radioLists'
import { type ComponentProps } from 'react'
import { type BoundProps, type FieldBinding, useBoundField } from './useBoundField'

const useBoundCheckbox = <Props extends FieldBinding>(props: Props) => {
  const { field, input } = useBoundField(props)
  return { ...input, ref: field.ref, isChecked: !!field.value, onPress: () => field.onChange(!field.value) }
}

/** A field of a form that is true or false. */
export const FormCheckbox = (props: BoundProps<ComponentProps<typeof Checkbox>, 'isChecked' | 'onPress'>) => (
  <Checkbox {...useBoundCheckbox(props)} />
)

/** The same field, shown as a card. */
export const FormCheckboxButton = (
  props: BoundProps<ComponentProps<typeof CheckboxButton>, 'isChecked' | 'onPress'>,
) => <CheckboxButton {...useBoundCheckbox(props)} />

const useBoundRadios = <Props extends FieldBinding>(props: Props) => {
  const { field, input } = useBoundField(props)
  return { ...input, ref: field.ref, value: field.value, onChange: (value: unknown) => field.onChange(value) }
}

/** A field of a form for one of several options, each with a round mark. */
export const FormRadioInputList = (
  props: BoundProps<ComponentProps<typeof RadioInputList>, 'value' | 'onChange'>,
) => <RadioInputList {...useBoundRadios(props)} />

/** The same field, with a card for each option. */
export const FormRadioInputButtonList = (
  props: BoundProps<ComponentProps<typeof RadioInputButtonList>, 'value' | 'onChange'>,
) => <RadioInputButtonList {...useBoundRadios(props)} />

/** A field of a form for any number of options, each on a card. Its value is a list. */
export const FormCheckboxButtonList = (
  props: BoundProps<ComponentProps<typeof CheckboxButtonList>, 'values' | 'onChange'>,
) => {
  const { field, input } = useBoundField(props)
  return (
    <CheckboxButtonList
      {...input}
      ref={field.ref}
      values={field.value ?? []}
      onChange={values => field.onChange(values)}
    />
  )
}
