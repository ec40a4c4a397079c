// The checkboxes and radio buttons of this folder, bound to a field of the enclosing `Form`. `name` is the name of the field.

import { toggleChoice } from '@zelto/ui-kit/behaviour/choices'
import { useField } from '../forms/useField'
import { ButtonRadioInput, type ButtonRadioInputProps } from './ButtonRadioInput'
import { Checkbox, type CheckboxProps } from './Checkbox'
import { CheckboxList, type CheckboxListProps, toList } from './CheckboxList'
import { RadioInput, type RadioInputProps } from './RadioInput'
import { RadioInputList, type RadioInputListProps } from './RadioInputList'

interface CheckboxFieldProps extends CheckboxProps {
  name: string
  /** What the field contains when this checkbox is checked. Without it the field contains `true` or `false`. */
  value?: string
  /** The field contains a list, to which several checkboxes add their values. */
  multiple?: boolean
}

export const CheckboxField = ({ name, value, multiple = false, ...checkboxProps }: CheckboxFieldProps) => {
  const field = useField(name)
  const bindToField = () => {
    if (!value)
      return {
        isChecked: !!field.value,
        onPress: () => field.onChange(!field.value),
        errorText: field.error,
      }
    if (!multiple) return { isChecked: field.value === value, onPress: () => field.onChange(value) }
    const values = toList(field.value)
    return {
      isChecked: values.includes(value),
      onPress: () => field.onChange(toggleChoice(values, value)),
      // The error concerns all checkboxes of the field, so whoever groups them shows it once, below the group.
      errorText: undefined,
    }
  }
  return <Checkbox {...checkboxProps} {...bindToField()} ref={field.ref} />
}

export const RadioInputField = ({
  name,
  value,
  ...radioProps
}: RadioInputProps & { name: string; value: string }) => {
  const field = useField(name)
  return (
    <RadioInput
      {...radioProps}
      ref={field.ref}
      isChecked={field.value === value}
      onPress={() => value && field.onChange(value)}
    />
  )
}

export const CheckboxListField = ({ name, ...listProps }: CheckboxListProps & { name: string }) => {
  const { value, onChange, error, ref } = useField(name)
  return <CheckboxList {...listProps} value={value} onChange={onChange} errorText={error} ref={ref} />
}

export const RadioInputListField = ({ name, ...listProps }: RadioInputListProps & { name: string }) => {
  const { value, onChange, error, ref } = useField(name)
  return <RadioInputList {...listProps} value={value} onChange={onChange} error={error} ref={ref} />
}

export const ButtonRadioInputField = ({ name, ...inputProps }: ButtonRadioInputProps & { name: string }) => {
  const { value, onChange, ref } = useField(name)
  return (
    <ButtonRadioInput
      {...inputProps}
      value={value}
      onPress={chosen => chosen && onChange(chosen)}
      ref={ref}
    />
  )
}
