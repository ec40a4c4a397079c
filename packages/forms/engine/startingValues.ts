import { cloneDeep, isRecord } from '@zelto/utils/values'
import { get, set } from 'react-hook-form'
import { type FormRules, hasBlankRows, kindOf, type Page, type Question } from './FormRules'

export type Values = Record<string, any>

/** Lays values over others: records field by field, lists element by element. */
const mergeValues = (below: unknown, above: unknown): unknown => {
  if (above === undefined) return below
  // The server has null where nothing was answered.
  if (above === null && (Array.isArray(below) || isRecord(below))) return below
  if (Array.isArray(below) && Array.isArray(above))
    return Array.from({ length: Math.max(below.length, above.length) }, (_, index) =>
      mergeValues(below[index], above[index]),
    )
  if (!isRecord(below) || !isRecord(above)) return above
  const merged = { ...below }
  for (const [key, value] of Object.entries(above)) merged[key] = mergeValues(below[key], value)
  return merged
}

/** A record with a value for each question. */
const fill = <Of extends Question>(questions: readonly Of[], valueOf: (question: Of) => unknown): Values => {
  const values: Values = {}
  for (const question of questions) set(values, question.key, valueOf(question))
  return values
}

/** What questions hold before anything is known. */
const defaultsOf = <Of extends Question>(questions: readonly Of[], rules: FormRules<Of>): Values =>
  fill(questions, question => {
    const { holds } = kindOf(rules, question)
    if (holds === 'list' || hasBlankRows(rules, question)) return []
    if (holds === 'rows') return [defaultsOf(rules.rowQuestions(question), rules)]
    return holds === 'record' ? undefined : rules.startOf(question)
  })

/** The values of a row that a person adds: without the defaults that the first row has. */
export const newRow = <Of extends Question>(questions: readonly Of[], rules: FormRules<Of>): Values =>
  fill(questions, question => {
    const { holds } = kindOf(rules, question)
    if (holds === 'rows') return [newRow(rules.rowQuestions(question), rules)]
    return holds === 'list' ? undefined : ''
  })

export const toText = (answer: unknown) =>
  typeof answer === 'boolean' || typeof answer === 'number' ? String(answer) : answer

/** The server keeps the answer "true" as true, and "3" as 3. */
const chooseByText = <Of extends Question>(
  values: Values,
  questions: readonly Of[],
  rules: FormRules<Of>,
) => {
  for (const question of questions) {
    const answer: unknown = get(values, question.key)
    if (kindOf(rules, question).isChoice)
      set(values, question.key, Array.isArray(answer) ? answer.map(toText) : toText(answer))
    else if (Array.isArray(answer))
      for (const row of answer.filter(isRecord)) chooseByText(row, rules.rowQuestions(question), rules)
  }
}

/** The values with which a page starts: those of its questions, with what is already known laid over them. */
export const startingValues = <Of extends Question>(
  { sections = [] }: Page<Of>,
  known: Values,
  rules: FormRules<Of>,
) => {
  const started = Object.assign(
    {},
    ...sections.map(({ questions }) => defaultsOf(questions, rules)),
  ) as Values
  const values = mergeValues(started, cloneDeep(known)) as Values
  chooseByText(
    values,
    sections.flatMap(({ questions }) => questions),
    rules,
  )
  return values
}
