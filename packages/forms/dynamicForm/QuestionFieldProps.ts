import { type KitMessage } from '@zelto/ui-kit/intl/kitMessage'
import { type FormsPackageQuestionSchema } from '@zelto/wire/formsPackageForm'

/** The properties of the controls in `questionFields`. */
export interface QuestionFieldProps {
  question: FormsPackageQuestionSchema
  /** The properties that most controls pass on to their input. */
  field: {
    /** The path of the field with the answer. */
    name: string
    testID: string
    label?: KitMessage
    placeholder?: string
    helperText?: KitMessage
    variant: 'large'
    required: boolean
    disabled?: boolean
  }
}
