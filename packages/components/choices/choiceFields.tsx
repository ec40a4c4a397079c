import { toggleChoice } from '@zelto/ui-kit/behaviour/choices'
import { useField } from '../forms/useField'
import { ButtonRadioInput, type ButtonRadioInputProps } from './ButtonRadioInput'
import { Checkbox, type CheckboxProps } from './Checkbox'
import { CheckboxList, type CheckboxListProps, listOf } from './CheckboxList'
import { RadioInput, type RadioInputProps } from './RadioInput'
import { RadioInputList, type RadioInputListProps } from './RadioInputList'

interface CheckboxFieldProps extends CheckboxProps {
  name: string
  /** Without a value the field is true or false. */
  value?: string
  /** The field is a list, and the value one of its entries. */
  multiple?: boolean
}

export const CheckboxField = ({ name, value, multiple = false, ...checkbox }: CheckboxFieldProps) => {
  const field = useField(name)
  const bind = () => {
    if (!value)
      return {
        isChecked: !!field.value,
        onPress: () => field.onChange(!field.value),
        errorText: field.error,
      }
    if (!multiple) return { isChecked: field.value === value, onPress: () => field.onChange(value) }
    const values = listOf(field.value)
    // Whoever groups such checkboxes shows the error once, under the group.
    return {
      isChecked: values.includes(value),
      onPress: () => field.onChange(toggleChoice(values, value)),
      errorText: undefined,
    }
  }
  return <Checkbox {...checkbox} {...bind()} ref={field.ref} />
}

export const RadioInputField = ({
  name,
  value,
  ...radio
}: RadioInputProps & { name: string; value: string }) => {
  const field = useField(name)
  return (
    <RadioInput
      {...radio}
      ref={field.ref}
      isChecked={field.value === value}
      onPress={() => value && field.onChange(value)}
    />
  )
}

export const CheckboxListField = ({ name, ...list }: CheckboxListProps & { name: string }) => {
  const { value, onChange, error, ref } = useField(name)
  return <CheckboxList {...list} {...{ value, onChange, ref }} errorText={error} />
}

export const RadioInputListField = ({ name, ...list }: RadioInputListProps & { name: string }) => {
  const { value, onChange, error, ref } = useField(name)
  return <RadioInputList {...list} {...{ value, error, ref }} onChange={onChange} />
}

export const ButtonRadioInputField = ({ name, ...radio }: ButtonRadioInputProps & { name: string }) => {
  const { value, onChange, ref } = useField(name)
  return <ButtonRadioInput {...radio} {...{ value, ref }} onPress={chosen => chosen && onChange(chosen)} />
}
