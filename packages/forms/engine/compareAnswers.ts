import { isRecord, isDeepEqual } from '@zelto/utils/values'
import { get } from 'react-hook-form'
import { type Answers, type FormRules, kindOf, lacksRowQuestions, type Question } from './FormRules'
import { normalizeValue } from './normalizeValue'

/** An item of an answer that is a list: a row, such as a medicine with its dose, or the value of a ticked option. */
export interface ListItem {
  /** The item as it stands in the answer. */
  value: unknown
  /**
   * What the person has entered, by which items are compared: the option, or the answers in the row. The server may have added more
   * to the row, such as an id.
   */
  content: readonly unknown[]
  /**
   * Identifies an item whose content has changed, such as a medicine with another dose: the option or, for a row, the answer to its
   * first question, since forms ask there what the row is about. "" if that answer is missing or only the default, since rows
   * about different things may start with the same default.
   */
  name: string
}

const readRow = (rules: FormRules, question: Question, row: Answers): ListItem => {
  const content = rules.rowQuestions(question).map((rowQuestion: Question) => {
    const answer = normalizeAnswer(rules, rowQuestion, get(row, rowQuestion.key))
    // The first row of a list starts with the default answers of its questions, and added rows don't. So a default counts as no
    // answer. Otherwise the same row could differ between two devices.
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

/** The items of such an answer. Rows that are empty, or have only default answers, are left out: nobody has filled them in. */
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
    // The order of the items doesn't matter.
    return contents.sort()
  }
  // A checkbox that was ticked and unticked again is the same as an untouched one.
  const isUnticked = kindOf(rules, question).answerType === 'checkbox' && !answer
  return isUnticked ? undefined : normalizeValue(answer)
}

/** Whether two answers to a question mean the same, such as "3 " in a field and 3 on the server. */
export const isSameAnswer = (rules: FormRules, question: Question, first: unknown, second: unknown) =>
  isDeepEqual(normalizeAnswer(rules, question, first), normalizeAnswer(rules, question, second))
