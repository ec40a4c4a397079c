import { cloneDeep, isRecord } from '@zelto/utils/values'
import { get, set } from 'react-hook-form'
import { type FormRules, kindOf, lacksRowQuestions, type Page, type Question } from './FormRules'

export type Values = Record<string, any>

/** Puts answers in the place of what a page starts with: in records field by field, in lists row by row. */
const replaceByAnswers = (start: unknown, answered: unknown): unknown => {
  if (answered === undefined) return start
  // The server has null where nothing was answered.
  if (answered === null && (Array.isArray(start) || isRecord(start))) return start
  // A list whose rows were all removed starts with an empty row again, like one that was never answered.
  if (Array.isArray(start) && Array.isArray(answered))
    return Array.from({ length: Math.max(start.length, answered.length) }, (_, index) =>
      replaceByAnswers(start[index], answered[index]),
    )
  if (!isRecord(start) || !isRecord(answered)) return answered
  const values = { ...start }
  for (const [key, value] of Object.entries(answered)) values[key] = replaceByAnswers(start[key], value)
  return values
}

/** Makes a record with a value for each question. */
const fill = (questions: readonly Question[], valueOf: (question: Question) => unknown): Values => {
  const values: Values = {}
  for (const question of questions) set(values, question.key, valueOf(question))
  return values
}

/** What questions start with before anything is known. A list starts with one row. */
const defaultsOf = (questions: readonly Question[], rules: FormRules): Values =>
  fill(questions, question => {
    const { holds } = kindOf(rules, question)
    if (holds === 'list' || lacksRowQuestions(rules, question)) return []
    if (holds === 'rows') return [defaultsOf(rules.rowQuestions(question), rules)]
    return holds === 'record' ? undefined : rules.startOf(question)
  })

/** The values of a row that a person adds. It is empty: only the first row starts with the defaults of its questions. */
export const newRow = (questions: readonly Question[], rules: FormRules): Values =>
  fill(questions, question => {
    const { holds } = kindOf(rules, question)
    if (holds === 'rows') return [newRow(rules.rowQuestions(question), rules)]
    const nothingTicked = undefined
    return holds === 'list' ? nothingTicked : ''
  })

export const toText = (answer: unknown) =>
  typeof answer === 'boolean' || typeof answer === 'number' ? String(answer) : answer

/** Changes `values`: what was chosen is a text in a form, but the server keeps "true" as true, and "3" as 3. */
const writeChoicesAsTexts = (values: Values, questions: readonly Question[], rules: FormRules) => {
  for (const question of questions) {
    const answer: unknown = get(values, question.key)
    if (kindOf(rules, question).isChoice)
      set(values, question.key, Array.isArray(answer) ? answer.map(toText) : toText(answer))
    else if (Array.isArray(answer))
      for (const row of answer.filter(isRecord)) writeChoicesAsTexts(row, rules.rowQuestions(question), rules)
  }
}

/** Answers as the fields of a page hold them. The server may have written them. */
export const fieldValues = ({ sections = [] }: Page, answers: Values, rules: FormRules) => {
  const values = cloneDeep(answers)
  const questions = sections.flatMap(section => section.questions)
  writeChoicesAsTexts(values, questions, rules)
  return values
}

/** The values with which a page starts: the answers so far, and where there is none, what the question starts with. */
export const startingValues = (page: Page, answers: Values, rules: FormRules) => {
  const starts = (page.sections ?? []).map(({ questions }) => defaultsOf(questions, rules))
  // If sections have fields of one record, only the last one says with what that starts.
  const start: Values = Object.assign({}, ...starts)
  return fieldValues(page, replaceByAnswers(start, answers) as Values, rules)
}
