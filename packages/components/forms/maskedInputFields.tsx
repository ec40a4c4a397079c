import { convertDate } from '@zelto/utils/dates'
import { DateInput, type MaskedInputProps, PhoneInput, SHOWN_DATE } from './maskedInputs'
import { useInputField } from './useInputField'

/** A `PhoneInput` for the field `name` of the enclosing form. */
export const PhoneInputField = ({ name, inputRef, ...props }: MaskedInputProps & { name: string }) => (
  <PhoneInput {...useInputField(name, inputRef)} {...props} />
)

interface DateInputFieldProps extends MaskedInputProps {
  name: string
  /**
   * The format of the date in the form's values, in ten characters: "yyyy-MM-dd". What isn't a whole date stays as it is typed.
   */
  customValueFormat?: string
}

/** A `DateInput` for the field `name` of the enclosing form. */
export const DateInputField = ({
  name,
  customValueFormat = SHOWN_DATE,
  inputRef,
  ...props
}: DateInputFieldProps) => {
  const { value, onChangeText, ...field } = useInputField(name, inputRef)
  // In either format, a whole date has ten characters. `convertDate` would also read a part of one, but no other ten characters.
  const convert = (from: string, to: string, text?: string) =>
    text?.length === SHOWN_DATE.length ? convertDate(from, to, text) : text
  return (
    <DateInput
      {...field}
      value={convert(customValueFormat, SHOWN_DATE, value)}
      onChangeText={text => onChangeText(convert(SHOWN_DATE, customValueFormat, text))}
      {...props}
    />
  )
}
