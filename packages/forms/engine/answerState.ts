import { cloneDeep, isSame } from '@zelto/utils/values'
import { get, set } from 'react-hook-form'
import { type Answers, type FormDefinition } from './FormRules'
import { questionsOn, questionsShownOn } from './pageQuestions'
import { startingValuesOn } from './startingValues'

/**
 * What a form knows of its answers. The state is never changed: each of the functions here and in `saving.ts` returns a new one.
 */
export interface AnswerState {
  /** The answers that the server had when this device last heard from it. */
  base: Answers
  /** The answers of a save that got no response. The server may have stored them or not. */
  sent?: Answers
  /** The answers of all pages that were submitted, and those that the server had already. Each save sends them all. */
  submitted: Answers
  /** What was typed on each page since it was last submitted, by `pageIndex` and the key of the question. Saves don't send it. */
  typed: Readonly<Record<number, Answers>>
}

/** The state as a host stores it on the device while the server lacks some answers. It is empty once the server has them all. */
export type FormDraft = Partial<AnswerState>

/**
 * The values for the fields of a page: the submitted answers of the whole form, and in their place what was typed on this page since.
 */
export const valuesOn = (form: FormDefinition, { submitted, typed }: AnswerState, pageIndex: number) => {
  const values = startingValuesOn(form, pageIndex, submitted)
  const typedHere = typed[pageIndex] ?? {}
  for (const { key } of questionsOn(form, pageIndex)) if (key in typedHere) set(values, key, typedHere[key])
  return values
}

/** Keeps what was typed on a page without submitting it. `values` are those of all its fields. */
export const keepTyped = (
  form: FormDefinition,
  state: AnswerState,
  pageIndex: number,
  values: Answers,
): AnswerState => {
  const { submitted, typed } = state
  const startingValues = startingValuesOn(form, pageIndex, submitted)
  const typedHere: Answers = {}
  for (const { key } of questionsOn(form, pageIndex)) {
    const value: unknown = get(values, key)
    // The two can differ: a list that was submitted without any rows starts with an empty row when its page is shown again.
    const isUnchanged = isSame(value, get(submitted, key)) || isSame(value, get(startingValues, key))
    if (!isUnchanged) typedHere[key] = value
  }
  return { ...state, typed: { ...typed, [pageIndex]: typedHere } }
}

/**
 * Submits a page. `values` are those of all its fields, and so include the answers of the other pages. They replace them all, since a
 * page may also correct earlier answers, such as an address that it checks.
 */
export const submitPage = (
  form: FormDefinition,
  state: AnswerState,
  pageIndex: number,
  values: Answers,
): AnswerState => {
  const typed: Record<number, Answers> = cloneDeep({ ...state.typed, [pageIndex]: {} })
  // If other pages ask some of the same questions, the answers that were just submitted count there, too.
  for (const { key } of questionsShownOn(form, pageIndex, values))
    for (const typedOnPage of Object.values(typed)) delete typedOnPage[key]
  return { ...state, submitted: values, typed }
}

/** Takes the submit of a page back: its answers count as typed until the person submits them again. */
export const unsubmitPage = (form: FormDefinition, state: AnswerState, pageIndex: number): AnswerState => {
  const values = valuesOn(form, state, pageIndex)
  const submitted = cloneDeep(state.submitted)
  for (const { key } of questionsOn(form, pageIndex)) set(submitted, key, get(state.base, key))
  return keepTyped(form, { ...state, submitted }, pageIndex, values)
}
