// The conditions under which a page, a section or a question is shown (`showWhen`). All of them have to hold.

import { type DynamicFormCondition, type DynamicFormShowWhen } from '@zelto/wire/dynamicForm'
import { get } from 'react-hook-form'
import { type Question, type Section } from './FormRules'

type Conditions = DynamicFormShowWhen | null | undefined

/**
 * Whether an answer is one of those that the condition lists. They are values of options, as texts. A typed number isn't an
 * option, so 3 doesn't match "3".
 */
const isListed = ({ value: listedAnswers }: DynamicFormCondition, answer: unknown) => {
  if (!listedAnswers) return false
  // The servers count null, false and an empty list as values, too.
  if (listedAnswers.includes('has_value')) return answer !== undefined && answer !== ''
  if (Array.isArray(answer)) return answer.some(option => listedAnswers.includes(option))
  const option = typeof answer === 'boolean' ? String(answer) : answer
  return listedAnswers.includes(option as string)
}

/** Whether the conditions hold. `conditionAnswers` has the answer that each of them is about, in the same order. */
export const allHold = (conditions: Conditions, conditionAnswers: readonly unknown[]) =>
  (conditions ?? []).every((condition, index) => isListed(condition, conditionAnswers[index]))

/** Whether the conditions hold for the answers of a form. */
export const conditionsHold = (conditions: Conditions, answers: object) =>
  allHold(
    conditions,
    (conditions ?? []).map(({ key }) => get(answers, key)),
  )

/** The questions of a section, each with the conditions of the section in addition to its own. */
export const questionsOf = <Of extends Question>({ showWhen, questions }: Section<Of>): readonly Of[] =>
  showWhen?.length
    ? questions.map(question => ({ ...question, showWhen: [...(question.showWhen ?? []), ...showWhen] }))
    : questions
