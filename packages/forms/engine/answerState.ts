// What a form knows of its answers. Whatever happens to them is a function that makes the next state of the last one. Those
// in which the server takes part are in `saving.ts`.

import { cloneDeep, isDeepEqual } from '@zelto/utils/values'
import { get, set } from 'react-hook-form'
import { type FormDefinition, type Question } from './FormRules'
import { isSameAnswer } from './isSameAnswer'
import { questionsOn, questionsShownOn } from './questionsOn'
import { startingValues, type Values } from './startingValues'

/** All that a form knows of its answers. */
export interface AnswerState {
  /** What the server had when this device last heard of it. */
  base: Values
  /** What was sent since, as long as no answer has come. It may have arrived. */
  sent?: Values
  /** The answers of all submitted pages. Each save sends them all. */
  submitted: Values
  /** What was typed since, by the place of its page and the key of its question. No save sends it. */
  typed: Readonly<Record<number, Values>>
}

/** For a host that stores what the server doesn't have yet, as JSON, and gives it to the form when that opens again. */
export type FormDraft = Partial<AnswerState>

/** What a page shows if these are the answers so far. */
const startOn = ({ rules, pages }: FormDefinition, place: number, answers: Values) =>
  startingValues(pages[place] ?? {}, answers, rules)

/** The values of a page's fields: all submitted answers, and over them what was typed on the page since. */
export const valuesOn = (form: FormDefinition, { submitted, typed }: AnswerState, place: number) => {
  const values = startOn(form, place, submitted)
  const typedHere = typed[place] ?? {}
  for (const { key } of questionsOn(form, place)) if (key in typedHere) set(values, key, typedHere[key])
  return values
}

/** Keeps what was typed on a page. `values` are those of its fields, as in `valuesOn`. */
export const keepTyped = (
  form: FormDefinition,
  state: AnswerState,
  place: number,
  values: Values,
): AnswerState => {
  const { submitted, typed } = state
  const start = startOn(form, place, submitted)
  const typedHere: Values = {}
  for (const { key } of questionsOn(form, place)) {
    const value: unknown = get(values, key)
    // Whoever has removed all rows of a list and submitted that still sees none. Only the next visit starts with an empty row.
    const isAsSubmitted = isDeepEqual(value, get(submitted, key))
    const isTyped = !isAsSubmitted && !isDeepEqual(value, get(start, key))
    if (isTyped) typedHere[key] = value
  }
  return { ...state, typed: { ...typed, [place]: typedHere } }
}

/**
 * Submits a page. The values of its fields have the answers of the other pages, too, and perhaps better ones: a page that
 * checks an address also corrects it. What was typed on other pages stays, unless this page has asked the same.
 */
export const submitPage = (
  form: FormDefinition,
  state: AnswerState,
  place: number,
  values: Values,
): AnswerState => {
  const typed: Record<number, Values> = cloneDeep({ ...state.typed, [place]: {} })
  for (const { key } of questionsShownOn(form, place, values))
    for (const answers of Object.values(typed)) delete answers[key]
  return { ...state, submitted: values, typed }
}

/** Whether two records have the same answers to these questions. */
export const hasSameAnswers = (
  { rules }: FormDefinition,
  questions: readonly Question[],
  first: Values,
  second: Values,
) =>
  questions.every(question =>
    isSameAnswer(rules, question, get(first, question.key), get(second, question.key)),
  )

/** Whether a page looks the same with these values as with the others. */
export const looksSame = (form: FormDefinition, place: number, first: Values, second: Values) =>
  [first, second].every(values => hasSameAnswers(form, questionsShownOn(form, place, values), first, second))

/** Gives an empty draft if the server has everything. */
export const draftOf = (form: FormDefinition, state: AnswerState): FormDraft => {
  const isStored = (place: number) => {
    const values = valuesOn(form, state, place)
    // What was sent may have arrived, or not.
    return [state.base, state.sent ?? state.base].every(answers =>
      hasSameAnswers(form, questionsOn(form, place), values, startOn(form, place, answers)),
    )
  }
  return [...form.pages.keys()].every(isStored) ? {} : state
}
