import { type ZeltoIntlMessage } from '@zelto/translations/message'
import { type DynamicFormQuestionSchema } from '@zelto/wire/dynamicForm'
import { type ViewStyle } from 'react-native'

/** The properties of the components in `questionControls`. */
export interface QuestionControlProps {
  question: DynamicFormQuestionSchema
  /** The path of the field with the answer. */
  name: string
  testID: string
  /** The label of the question, with the values for its placeholders. Undefined if it has none. */
  labelMessage: ZeltoIntlMessage | undefined
  /** The values for placeholders in other texts of the question. */
  values: Record<string, unknown> | undefined
  /** The space below the question. */
  style: ViewStyle
}
