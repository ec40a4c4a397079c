import { Callout } from '@zelto/components/notices/Callout'
import { useTheme } from '@zelto/components/styled'
import { type DynamicFormInterpolation, type DynamicFormQuestionSchema } from '@zelto/wire/dynamicForm'
import { createElement } from 'react'
import { type ViewStyle } from 'react-native'
import { findMessage } from './formRules'
import { useInterpolationValues } from './interpolation'
import { ObjectListQuestionField } from './ObjectListQuestionField'
import { questionControls } from './questionControls'

/** Takes the place of a question whose label names no text. Always in English, since it is for those who write the form. */
const MissingLabel = ({ id, type, style }: { id: string; type: string; style: ViewStyle }) => (
  <Callout
    intent="danger"
    description={`Oh no something went wrong with the --${id.toUpperCase()}---${type.toUpperCase()}-- field`}
    style={style}
  />
)

interface Props {
  question: DynamicFormQuestionSchema
  /** The path of the field with the answer: the key of the question, or "surgeries.0.name" in a row of a list. */
  id: string
  /** The values for placeholders in the texts, unless the question has values of its own. */
  interpolation?: DynamicFormInterpolation
}

/** Shows a question with the control for its type. A type without a control, such as "hidden", shows nothing. */
export const DynamicFormQuestion = ({ id, question, interpolation }: Props) => {
  const { type, label } = question
  const style = { marginBottom: useTheme().dynamicFormsQuestionSpacing }
  const values = useInterpolationValues(question.interpolation ?? interpolation)
  const message = findMessage(label)

  // Forms have to say `label: null` for a question without a label, also for a "hidden" one. Anything else that names no text is
  // a mistake of those who write the form, which they are to notice before people get it.
  const isLabelMissing = label !== null && !message
  if (isLabelMissing) return <MissingLabel id={id} type={type} style={style} />

  if (type === 'objectList')
    return (
      <ObjectListQuestionField
        name={id}
        optionsSchema={question.optionsSchema}
        addLabel={question.addLabel}
        // Without `interpolation`: the questions of a row have their own in `optionsSchema`.
        renderQuestion={(rowQuestion, path) => <DynamicFormQuestion question={rowQuestion} id={path} />}
        style={style}
      />
    )

  const control = Object.hasOwn(questionControls, type) ? questionControls[type] : undefined
  if (!control) return null
  return createElement(control, {
    question,
    name: id,
    testID: `dynamic-form-${id}-field`,
    labelMessage: message && (values ? { message, values } : message),
    // For the other texts of the question, such as its options.
    values,
    style,
  })
}
