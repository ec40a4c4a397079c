import { type DynamicFormCondition, type DynamicFormShowWhen } from '@zelto/wire/dynamicForm'
import { get } from 'react-hook-form'
import { type Question, type Section } from './FormRules'

type Conditions = DynamicFormShowWhen | null | undefined

/**
 * Whether a condition holds for the answer that it is about. It lists the answers for which it does: values of options, as
 * texts. A page holds chosen answers as texts, too (`fieldValues`). A number that was typed is no option, and never listed.
 */
const holdsFor = ({ value: listed }: DynamicFormCondition, answer: unknown) => {
  if (!listed) return false
  // The servers that write the forms mean any value by it, also null, false and a list from which all ticks were removed.
  if (listed.includes('has_value')) return answer !== undefined && answer !== ''
  if (Array.isArray(answer)) return answer.some(each => listed.includes(each))
  return listed.includes((typeof answer === 'boolean' ? String(answer) : answer) as string)
}

/** Whether something with these conditions is shown. `answers` has the answer to each of them. */
export const allHold = (conditions: Conditions, answers: readonly unknown[]) =>
  (conditions ?? []).every((condition, index) => holdsFor(condition, answers[index]))

/** The same for the answers of a whole form. */
export const conditionsHold = (conditions: Conditions, answers: object) =>
  allHold(
    conditions,
    (conditions ?? []).map(({ key }) => get(answers, key)),
  )

/**
 * Whether the rules of a question in a row of a list apply. A row shows all of its questions, whatever their conditions
 * say. Of the key of a condition only the last part counts: it names a field of the row.
 */
export const conditionsHoldInRow = (conditions: Conditions, row: object) =>
  allHold(
    conditions,
    (conditions ?? []).map(({ key }) => get(row, key.split('.').at(-1)!)),
  )

/** The questions of a section. Each has the conditions of the section, too. */
export const questionsOf = <Of extends Question>({ showWhen, questions }: Section<Of>): readonly Of[] =>
  showWhen?.length
    ? questions.map(question => ({ ...question, showWhen: [...(question.showWhen ?? []), ...showWhen] }))
    : questions
