import { cloneDeep, isDeepEqual } from '@zelto/utils/values'
import { get, set } from 'react-hook-form'
import { type Answers, type FormDefinition } from './FormRules'
import { pageQuestions, visibleQuestions } from './pageQuestions'
import { pageStartingValues } from './startingValues'

/** Answers by the whole keys of their questions: "father.age" is one key here, where `Answers` have a record `father`. */
type AnswersByKey = Record<string, unknown>

/** What a form knows of its answers. A state is never changed: the functions here and in `saving.ts` return a new one. */
export interface AnswerState {
  /** The answers that the server had when this device last heard from it. */
  base: Answers
  /** The answers of a save that got no response. The server may have stored them or not. */
  sent?: Answers
  /** The answers of all submitted pages, and those that the server had before. Each save sends them all. */
  submitted: Answers
  /** What was typed on each page since its last submit, by `pageIndex`. Saves don't send it. */
  typed: Readonly<Record<number, AnswersByKey>>
}

/** The state as it is stored on the device until the server has all answers. Then the draft is empty. */
export type FormDraft = Partial<AnswerState>

/**
 * The values for the fields of a page: the submitted answers of the whole form, replaced by what was typed on this page since.
 */
export const pageValues = (form: FormDefinition, { submitted, typed }: AnswerState, pageIndex: number) => {
  const values = pageStartingValues(form, pageIndex, submitted)
  const typedHere = typed[pageIndex] ?? {}
  for (const { key } of pageQuestions(form, pageIndex)) if (key in typedHere) set(values, key, typedHere[key])
  return values
}

/** Stores what was typed on a page, without submitting it. `values` are those of all its fields, as from `pageValues`. */
export const storeTypedValues = (
  form: FormDefinition,
  state: AnswerState,
  pageIndex: number,
  values: Answers,
): AnswerState => {
  const { submitted, typed } = state
  const startingValues = pageStartingValues(form, pageIndex, submitted)
  const typedHere: AnswersByKey = {}
  for (const { key } of pageQuestions(form, pageIndex)) {
    const value: unknown = get(values, key)
    // The starting value isn't always the submitted one: a list that was submitted without rows starts with an empty row again.
    const isUnchanged =
      isDeepEqual(value, get(submitted, key)) || isDeepEqual(value, get(startingValues, key))
    if (!isUnchanged) typedHere[key] = value
  }
  return { ...state, typed: { ...typed, [pageIndex]: typedHere } }
}

/**
 * Submits a page. `values` are the answers of the whole form, as from `pageValues`, with those of this page. They replace all
 * submitted answers, because a page may also correct earlier ones, such as an address.
 */
export const submitPage = (
  form: FormDefinition,
  state: AnswerState,
  pageIndex: number,
  values: Answers,
): AnswerState => {
  const typed: Record<number, AnswersByKey> = cloneDeep({ ...state.typed, [pageIndex]: {} })
  // Other pages may ask some of the same questions. What was typed there is older than the submitted answers.
  for (const { key } of visibleQuestions(form, pageIndex, values))
    for (const typedOnPage of Object.values(typed)) delete typedOnPage[key]
  return { ...state, submitted: values, typed }
}

/**
 * Takes back the submit of a page. The submitted answers to its questions become those of the server again. What the person sees on
 * the page stays, but counts as typed until they submit it again.
 */
export const unsubmitPage = (form: FormDefinition, state: AnswerState, pageIndex: number): AnswerState => {
  const visibleValues = pageValues(form, state, pageIndex)
  const submitted = cloneDeep(state.submitted)
  for (const { key } of pageQuestions(form, pageIndex)) set(submitted, key, get(state.base, key))
  return storeTypedValues(form, { ...state, submitted }, pageIndex, visibleValues)
}
