import { isRecord, isDeepEqual } from '@zelto/utils/values'
import { get } from 'react-hook-form'
import { type FormRules, kindOf, lacksRowQuestions, type Question } from './FormRules'
import { toText } from './startingValues'

/** A row of a list, such as a medicine with its dose, or a ticked option, whose value stands in all three fields. */
export interface Row {
  /** As it stands in the answer. */
  value: unknown
  /** What a person has entered in it. The server may have added more, such as an id. */
  content: unknown
  /** What it is about, such as a medicine: the answer to the first question of the row. */
  name: string
}

const AMERICAN_PHONE = /^\+1(\d{3})(\d{3})(\d{4})$/

const isDefined = (value: unknown) => value !== undefined

/** Values that mean the same become equal: 3 and "3 ", or null, blanks and an empty list, which become undefined. */
const normalize = (value: unknown): unknown => {
  if (Array.isArray(value)) {
    const items = value.map(normalize).filter(isDefined)
    return items.length ? items : undefined
  }
  if (isRecord(value)) {
    const fields = Object.entries(value).map(([key, inner]) => [key, normalize(inner)] as const)
    return fields.some(([, inner]) => isDefined(inner)) ? Object.fromEntries(fields) : undefined
  }
  const text = toText(value) ?? undefined
  return typeof text === 'string' ? text.trim().replace(AMERICAN_PHONE, '$1-$2-$3') || undefined : text
}

/** Whether the answers to a question are lists that are compared and merged row by row, or tick by tick. */
export const isMergedByRow = (rules: FormRules, question: Question) =>
  ['list', 'rows'].includes(kindOf(rules, question).holds) && !lacksRowQuestions(rules, question)

const readRow = (rules: FormRules, question: Question, row: Record<string, unknown>): Row => {
  const content = rules.rowQuestions(question).map((asked: Question) => {
    const answer = normalizeAnswer(rules, asked, get(row, asked.key))
    // The first row starts with answers that added rows lack, such as a hidden "sibling". Nobody has entered them, so they don't
    // tell two rows apart.
    const start = normalizeAnswer(rules, asked, rules.startOf(asked))
    return isDeepEqual(answer, start) ? undefined : answer
  })
  const name = String(content[0] ?? '')
  return { value: row, content, name: name.replace(/\s/g, '').toLowerCase() }
}

/** The rows or ticks of an answer, without the rows in which nothing was entered. */
export const rowsOf = (rules: FormRules, question: Question, answer: unknown): Row[] => {
  if (!Array.isArray(answer)) return []
  if (kindOf(rules, question).holds === 'list')
    return answer.map(value => ({ value, content: String(value), name: String(value) }))
  return answer
    .filter(isRecord)
    .map(row => readRow(rules, question, row))
    .filter(({ content }) => (content as unknown[]).some(isDefined))
}

const normalizeAnswer = (rules: FormRules, question: Question, answer: unknown): unknown => {
  if (isMergedByRow(rules, question)) {
    const rows = rowsOf(rules, question, answer).map(({ content }) => JSON.stringify(content))
    // In whichever order they stand, they are the same rows.
    return rows.sort()
  }
  // A box that was ticked and unticked again is as good as one that nobody has touched.
  return kindOf(rules, question).isTickBox && !answer ? undefined : normalize(answer)
}

/**
 * Whether two answers to a question mean the same. The server writes some in another way than the form does: 3 for "3 ",
 * true for "true", "+15555550100" for "555-555-0100", and null where nothing was answered.
 */
export const isSameAnswer = (rules: FormRules, question: Question, first: unknown, second: unknown) =>
  isDeepEqual(normalizeAnswer(rules, question, first), normalizeAnswer(rules, question, second))
