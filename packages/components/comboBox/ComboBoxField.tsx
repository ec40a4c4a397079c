import { useField } from '../forms/useField'
import { ComboBox, type ComboBoxProps } from './ComboBox'

interface Props extends Omit<
  ComboBoxProps,
  'helperText' | 'spacerSize' | 'errorMessage' | 'errorText' | 'value'
> {
  /** The name of the form field, which contains the typed text or the chosen value. */
  name: string
}

/** A `ComboBox` that is bound to a field of the enclosing `Form`. */
export const ComboBoxField = ({ name, ...comboBoxProps }: Props) => {
  const { value, onChange, currentError, ref } = useField(name)
  return (
    <ComboBox
      {...comboBoxProps}
      inputRef={ref}
      // Unlike a text field, a combo box shows its error right away, and not only once the person has left it.
      errorText={currentError}
      value={value}
      onChangeText={onChange}
      onSelectOption={onChange}
    />
  )
}
