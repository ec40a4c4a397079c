import { useField } from '../forms/useField'
import { ComboBox, type ComboBoxProps } from './ComboBox'

interface Props extends Omit<
  ComboBoxProps,
  'helperText' | 'spacerSize' | 'errorMessage' | 'errorText' | 'value'
> {
  name: string
}

/** A `ComboBox` for one field of the form around it. */
export const ComboBoxField = ({ name, ...comboBox }: Props) => {
  const { value, onChange, currentError, ref } = useField(name)
  return (
    <ComboBox
      {...comboBox}
      inputRef={ref}
      errorText={currentError}
      value={value}
      onChangeText={onChange}
      onSelectOption={onChange}
    />
  )
}
