import { Notification } from '@zelto/ui-kit/components/notification/Notification'
import { useZeltoIntl } from '@zelto/ui-kit/intl/useZeltoIntl'
import { type DynamicFormInterpolation } from '@zelto/wire/dynamicForm'
import { type FormsPackageQuestionSchema } from '@zelto/wire/formsPackageForm'
import { createElement } from 'react'
import { findMessage } from './formRules'
import { ObjectListQuestionField } from './ObjectListQuestionField'
import { questionFields, UnknownQuestion } from './questionFields'
import { useFormTexts } from './useFormTexts'

interface Props {
  question: FormsPackageQuestionSchema
  /** The field that holds the answer, if it isn't called like the question: in a row of a list. */
  name?: string
  /** What the texts are formatted with, if the question has nothing of its own. */
  interpolation?: DynamicFormInterpolation
}

/** A question of a form, shown as its type asks for. */
export const QuestionField = ({ question, name = question.key, interpolation }: Props) => {
  const { type, label, placeholder, description, validation = [], disabled } = question
  const { formatMessageAccessibility } = useZeltoIntl()
  const { textAt } = useFormTexts(question.interpolation ?? interpolation)
  // Null means that there is no label. Any other label without a text is a mistake in the form, and the notice is for those who
  // write forms: they find it when they try the form out.
  if (label !== null && !findMessage(label))
    return (
      <Notification
        variant="error"
        title="Error"
        description={`Oh no something went wrong with the --${name.toUpperCase()}---${type.toUpperCase()}-- field`}
      />
    )
  if (type === 'objectList')
    return (
      <ObjectListQuestionField
        name={name}
        data={question.data}
        disabled={disabled}
        renderQuestion={(inRow, field) => <QuestionField question={inRow} name={field} />}
      />
    )
  return createElement((Object.hasOwn(questionFields, type) && questionFields[type]) || UnknownQuestion, {
    question,
    field: {
      name,
      testID: `dynamic-form-${name}-field`,
      label: textAt(label),
      placeholder: formatMessageAccessibility(findMessage(placeholder)),
      helperText: textAt(description),
      variant: 'large',
      required: validation.some(rule => rule.type === 'required'),
      disabled,
    },
  })
}
