import { type ZeltoIntlMessage } from '@zelto/translations/message'
import { type DynamicFormQuestionSchema } from '@zelto/wire/dynamicForm'
import { type ViewStyle } from 'react-native'

/** What the control of a question gets. */
export interface QuestionControlProps {
  question: DynamicFormQuestionSchema
  /** The field that holds the answer. */
  name: string
  testID: string
  /** The label of the question with its values. */
  labelMessage: ZeltoIntlMessage | undefined
  /** What the question's texts are formatted with. */
  values: Record<string, unknown> | undefined
  style: ViewStyle
}
