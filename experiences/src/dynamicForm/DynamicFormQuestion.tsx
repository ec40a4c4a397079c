import { Callout } from '@zelto/components/notices/Callout'
import { useTheme } from '@zelto/components/styled'
import { type DynamicFormInterpolation, type DynamicFormQuestionSchema } from '@zelto/wire/dynamicForm'
import { createElement } from 'react'
import { findMessage } from './formRules'
import { useInterpolationValues } from './interpolation'
import { ObjectListQuestionField } from './ObjectListQuestionField'
import { questionControls } from './questionControls'

interface Props {
  question: DynamicFormQuestionSchema
  /** The path of the answer. In a row of a list it begins with the path of the row. */
  id: string
  /** What the texts are formatted with, if the question has nothing of its own. */
  interpolation?: DynamicFormInterpolation
}

/** A question of a form, shown as its type asks for. One of an unknown type shows nothing. */
export const DynamicFormQuestion = ({ id, question, interpolation }: Props) => {
  const style = { marginBottom: useTheme().dynamicFormsQuestionSpacing }
  const values = useInterpolationValues(question.interpolation ?? interpolation)
  const message = findMessage(question.label)
  if (question.label !== null && !message)
    return (
      <Callout
        intent="danger"
        description={`Oh no something went wrong with the --${id.toUpperCase()}---${question.type.toUpperCase()}-- field`}
        style={style}
      />
    )
  if (question.type === 'objectList')
    return (
      <ObjectListQuestionField
        name={id}
        optionsSchema={question.optionsSchema}
        addLabel={question.addLabel}
        renderQuestion={(inRow, name) => <DynamicFormQuestion question={inRow} id={name} />}
        style={style}
      />
    )
  const control = Object.hasOwn(questionControls, question.type) ? questionControls[question.type] : undefined
  return control
    ? createElement(control, {
        question,
        name: id,
        testID: `dynamic-form-${id}-field`,
        labelMessage: message && (values ? { message, values } : message),
        values,
        style,
      })
    : null
}
