import { fieldAccessibility } from '../../behaviour/text/fieldAccessibility'
import { useZeltoIntl } from '../../intl/useZeltoIntl'
import { type FieldProps } from './FormWrapper'

interface InputTexts extends Pick<FieldProps, 'label' | 'helperText' | 'error' | 'required'> {
  placeholder?: string
  /** The ids of the label, the helper text and the error on the screen. */
  labelId: string
  helperId: string
  errorId: string
}

/** The properties by which a text input tells screen readers about the texts around it, and whether it is required. */
export const useInputAccessibility = ({
  label,
  helperText,
  error,
  required,
  placeholder,
  labelId,
  helperId,
  errorId,
}: InputTexts) => {
  const { formatMessageAccessibility } = useZeltoIntl()
  return {
    ...fieldAccessibility({
      name: formatMessageAccessibility(label) ?? placeholder,
      labelId: label ? labelId : undefined,
      hint: formatMessageAccessibility(helperText),
      hintId: helperId,
      errorId: error ? errorId : undefined,
    }),
    'aria-required': required,
  }
}
