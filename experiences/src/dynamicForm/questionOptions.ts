import { type DynamicFormQuestionSchema } from '@zelto/wire/dynamicForm'
import { findMessage } from './formRules'

/** The options of a question, as the fields of the component library expect them. */
export const questionOptions = ({ options = [], skipOptionTranslation }: DynamicFormQuestionSchema) => {
  // A schema has the keys of messages or, with `skipOptionTranslation`, the texts themselves.
  const textOf = (keyOrText: string | undefined) =>
    skipOptionTranslation ? keyOrText : findMessage(keyOrText)
  return options.map(({ value, label, description, icon }) => ({
    value: String(value),
    label: textOf(label) ?? '',
    description: textOf(description),
    icon,
  }))
}
