import { type KitMessage } from '@zelto/ui-kit/intl/kitMessage'
import { type FormsPackageQuestionSchema } from '@zelto/wire/formsPackageForm'

export interface QuestionFieldProps {
  question: FormsPackageQuestionSchema
  /** What all fields have in common. */
  field: {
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
