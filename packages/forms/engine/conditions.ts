import { type DynamicFormCondition, type DynamicFormShowWhen } from '@zelto/wire/dynamicForm'
import { get } from 'react-hook-form'
import { type Question, type Section } from './FormRules'

/** Whether a condition holds for the answer that it is about. Options are texts, and so are the answers listed here. */
const holdsFor = ({ value: listed }: DynamicFormCondition, answer: unknown) => {
  if (!listed) return false
  if (listed.includes('has_value')) return answer !== undefined && answer !== ''
  if (Array.isArray(answer)) return answer.some(each => listed.includes(each))
  return listed.includes((typeof answer === 'boolean' ? String(answer) : answer) as string)
}

/** Whether something with these conditions is shown. `answers` has the answer to each of them. */
export const allHold = (conditions: DynamicFormShowWhen | null | undefined, answers: readonly unknown[]) =>
  (conditions ?? []).every((condition, index) => holdsFor(condition, answers[index]))

export const conditionsHold = (conditions: DynamicFormShowWhen | null | undefined, values: object) =>
  allHold(
    conditions,
    (conditions ?? []).map(({ key }) => get(values, key)),
  )

/** A row of a list shows all of its questions. Their conditions are only for the rules, and read the row. */
export const conditionsHoldInRow = (conditions: DynamicFormShowWhen | null | undefined, row: object) =>
  allHold(
    conditions,
    (conditions ?? []).map(({ key }) => get(row, key.split('.').at(-1)!)),
  )

/** The questions of a section, each with the conditions of the section behind its own. */
export const questionsOf = <Of extends Question>({ showWhen, questions }: Section<Of>): readonly Of[] =>
  showWhen?.length
    ? questions.map(question => ({ ...question, showWhen: [...(question.showWhen ?? []), ...showWhen] }))
    : questions
