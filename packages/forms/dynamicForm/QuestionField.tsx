import { Notification } from '@zelto/ui-kit/components/notification/Notification'
import { useZeltoIntl } from '@zelto/ui-kit/intl/useZeltoIntl'
import { type DynamicFormInterpolation } from '@zelto/wire/dynamicForm'
import { type FormsPackageQuestionSchema } from '@zelto/wire/formsPackageForm'
import { createElement } from 'react'
import { findMessage } from './formRules'
import { ObjectListQuestionField } from './ObjectListQuestionField'
import { questionFields, UnknownQuestion } from './questionFields'
import { useFormTexts } from './useFormTexts'

/** Takes the place of a question whose label names no text. Always in English, since it is for those who write the form. */
const MissingLabel = ({ name, type }: { name: string; type: string }) => (
  <Notification
    variant="error"
    title="Error"
    description={`Oh no something went wrong with the --${name.toUpperCase()}---${type.toUpperCase()}-- field`}
  />
)

interface Props {
  question: FormsPackageQuestionSchema
  /** The path of the field with the answer: by default the key of the question, or "surgeries.0.name" in a row of a list. */
  name?: string
  /** What the placeholders in the texts stand for (`engine/interpolation.ts`), unless the question says so itself. */
  interpolation?: DynamicFormInterpolation
}

/** Shows a question with the control for its type. */
export const QuestionField = ({ question, name = question.key, interpolation }: Props) => {
  const { type, label, placeholder, description, validation = [], disabled } = question
  const { formatMessageAccessibility } = useZeltoIntl()
  const { textAt } = useFormTexts(question.interpolation ?? interpolation)

  // Forms have to say `label: null` for a question without a label. Anything else that names no text is a mistake in the form. The
  // error takes the place of the question, so that those who write the form notice it before people get it: without its label,
  // nobody could know what to answer.
  const isLabelMissing = label !== null && !findMessage(label)
  if (isLabelMissing) return <MissingLabel name={name} type={type} />

  if (type === 'objectList')
    return (
      <ObjectListQuestionField
        name={name}
        data={question.data}
        disabled={disabled}
        // The values for placeholders aren't passed on: in a row, each question has its own.
        renderQuestion={(rowQuestion, path) => <QuestionField question={rowQuestion} name={path} />}
      />
    )

  const Field = (Object.hasOwn(questionFields, type) && questionFields[type]) || UnknownQuestion
  return createElement(Field, {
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
