import { convertDate, formatDate, parseDate } from '@zelto/utils/dates'
import { Input, type InputProps } from './Input'
import { useInputField } from './useInputField'

export interface MaskedInputProps extends InputProps {
  /** Called with `value` when the person presses Enter. */
  onSubmitText?: (value?: string) => void
}

/** Takes ten digits and writes them as 415-555-0132. */
export const PhoneInput = ({ onSubmitText, ...props }: MaskedInputProps) => (
  <Input
    isMaskedMobile
    mask="999-999-9999"
    keyboardType="numeric"
    onSubmitEditing={() => onSubmitText?.(props.value)}
    {...props}
  />
)

/** A `PhoneInput` for one field of the form around it. */
export const PhoneInputField = ({ name, inputRef, ...props }: MaskedInputProps & { name: string }) => (
  <PhoneInput {...useInputField(name, inputRef)} {...props} />
)

const SHOWN = 'MM/dd/yyyy'

const DATE = {
  mask: { MM: [1, 12], dd: [1, 31], yyyy: [1900, 9999] },
  pattern: SHOWN,
  format: (date: Date) => formatDate(date, SHOWN),
  parse: (text: string) => parseDate(text, SHOWN, new Date()),
} as const

/** Takes only dates that exist, and writes them as 03/14/2021. */
export const DateInput = ({ onSubmitText, ...props }: MaskedInputProps) => (
  <Input
    isMasked
    {...DATE}
    keyboardType="numeric"
    onSubmitEditing={() => onSubmitText?.(props.value)}
    {...props}
  />
)

interface DateInputFieldProps extends MaskedInputProps {
  name: string
  /** How the form holds a date, in ten characters: "yyyy-MM-dd". What is no date yet is held as it is typed. */
  customValueFormat?: string
}

/** A `DateInput` for one field of the form around it. */
export const DateInputField = ({
  name,
  customValueFormat = SHOWN,
  inputRef,
  ...props
}: DateInputFieldProps) => {
  const { value, onChangeText, ...field } = useInputField(name, inputRef)
  const convert = (from: string, to: string, text?: string) =>
    text?.length === SHOWN.length ? convertDate(from, to, text) : text
  return (
    <DateInput
      {...field}
      value={convert(customValueFormat, SHOWN, value)}
      onChangeText={text => onChangeText(convert(SHOWN, customValueFormat, text))}
      {...props}
    />
  )
}
