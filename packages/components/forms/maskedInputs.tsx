import { formatDate, parseDate } from '@zelto/utils/dates'
import { Input, type InputProps } from './Input'

export interface MaskedInputProps extends InputProps {
  /** Called with `value` when the person presses Enter. */
  onSubmitText?: (value?: string) => void
}

/** A field for a phone number of ten digits, which are formatted as 415-555-0132. */
export const PhoneInput = ({ onSubmitText, ...props }: MaskedInputProps) => (
  <Input
    isMaskedMobile
    mask="999-999-9999"
    keyboardType="numeric"
    onSubmitEditing={() => onSubmitText?.(props.value)}
    {...props}
  />
)

/** The format of a date in a `DateInput`. */
export const SHOWN_DATE = 'MM/dd/yyyy'

const DATE = {
  mask: { MM: [1, 12], dd: [1, 31], yyyy: [1900, 9999] },
  pattern: SHOWN_DATE,
  format: (date: Date) => formatDate(date, SHOWN_DATE),
  parse: (text: string) => parseDate(text, SHOWN_DATE, new Date()),
} as const

/** A field for a date, formatted as 03/14/2021. The digits of a date that doesn't exist stand there without slashes. */
export const DateInput = ({ onSubmitText, ...props }: MaskedInputProps) => (
  <Input
    isMasked
    {...DATE}
    keyboardType="numeric"
    onSubmitEditing={() => onSubmitText?.(props.value)}
    {...props}
  />
)
