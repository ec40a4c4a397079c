import { convertDate } from '@zelto/utils/dates'
import { DateInput, type MaskedInputProps, PhoneInput, SHOWN_DATE } from './maskedInputs'
import { useInputField } from './useInputField'

/** A `PhoneInput` for one field of the form around it. */
export const PhoneInputField = ({ name, inputRef, ...props }: MaskedInputProps & { name: string }) => (
  <PhoneInput {...useInputField(name, inputRef)} {...props} />
)

interface DateInputFieldProps extends MaskedInputProps {
  name: string
  /** How the form holds a date, in ten characters: "yyyy-MM-dd". What is no date yet is held as it is typed. */
  customValueFormat?: string
}

/** A `DateInput` for one field of the form around it. */
export const DateInputField = ({
  name,
  customValueFormat = SHOWN_DATE,
  inputRef,
  ...props
}: DateInputFieldProps) => {
  const { value, onChangeText, ...field } = useInputField(name, inputRef)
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
