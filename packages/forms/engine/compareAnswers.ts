// Compares answers, so that a form can merge what was entered on two devices. These mean the same:
//
// - "3 " in a field and 3 on the server,
// - the same options or rows in another order,
// - a checkbox that was unticked again and one that was never ticked,
// - in a row, the default answer to a question and no answer.

import { isRecord, isDeepEqual } from '@zelto/utils/values'
import { get } from 'react-hook-form'
import { type Answers, type FormRules, kindOf, lacksRowQuestions, type Question } from './FormRules'
import { normalizeValue } from './normalizeValue'

/** An item of an answer that is a list: a row, such as a medicine with its dose, or the value of a ticked option. */
export interface ListItem {
  /** The item as it stands in the answer. */
  value: unknown
  /** What the person has entered: the option, or the answers in the row, without what the server has added, such as an id. */
  content: readonly unknown[]
  /**
   * Tells which item this is, although its content may have changed, such as a medicine with another dose. For a row, this is the
   * answer to its first question, or "" if there is none.
   */
  name: string
}

const readRow = (rules: FormRules, question: Question, row: Answers): ListItem => {
  const content = rules.rowQuestions(question).map((rowQuestion: Question) => {
    const answer = normalizeAnswer(rules, rowQuestion, get(row, rowQuestion.key))
    // Only the first row of a list starts with default answers. If they counted, the same row could differ between two devices.
    const defaultAnswer = normalizeAnswer(rules, rowQuestion, rules.defaultAnswer(rowQuestion))
    return isDeepEqual(answer, defaultAnswer) ? undefined : answer
  })
  const [firstAnswer] = content
  const name = String(firstAnswer ?? '')
  return { value: row, content, name: name.replace(/\s/g, '').toLowerCase() }
}

/** Whether the answer to a question is a list that is compared, and merged, item by item. */
export const hasListItems = (rules: FormRules, question: Question) => {
  const { answerType } = kindOf(rules, question)
  return answerType === 'options' || (answerType === 'rows' && !lacksRowQuestions(rules, question))
}

/** The items of such an answer, without the rows that nobody has filled in. */
export const listItems = (rules: FormRules, question: Question, answer: unknown): ListItem[] => {
  if (!Array.isArray(answer)) return []
  if (kindOf(rules, question).answerType === 'options')
    return answer.map(option => ({ value: option, content: [String(option)], name: String(option) }))
  return answer
    .filter(isRecord)
    .map(row => readRow(rules, question, row))
    .filter(({ content }) => content.some(answered => answered !== undefined))
}

/** Converts an answer so that two answers which mean the same become equal. */
const normalizeAnswer = (rules: FormRules, question: Question, answer: unknown): unknown => {
  if (hasListItems(rules, question)) {
    const contents = listItems(rules, question, answer).map(({ content }) => JSON.stringify(content))
    return contents.sort()
  }
  const isUnticked = kindOf(rules, question).answerType === 'checkbox' && !answer
  return isUnticked ? undefined : normalizeValue(answer)
}

/** Whether two answers to a question mean the same. */
export const isSameAnswer = (rules: FormRules, question: Question, first: unknown, second: unknown) =>
  isDeepEqual(normalizeAnswer(rules, question, first), normalizeAnswer(rules, question, second))
