import { findMessage } from './formRules'
import { type QuestionControlProps } from './QuestionControlProps'

/** The properties that nearly all form fields of the component library have in common, for the control of a question. */
export const fieldProps = ({ question, name, testID, labelMessage, style }: QuestionControlProps) => ({
  name,
  testID,
  labelMessage,
  placeholderMessage: findMessage(question.placeholder),
  helperText: findMessage(question.description),
  isLarge: true,
  style,
})
