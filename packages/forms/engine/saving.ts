// What happens to the answers of a form when it opens, and before and after each save. Another device may have changed the
// answers on the server meanwhile, so they are merged each time.
//
// An `AnswerState` has the answers that the server had last (`base`), those of a save without a response (`sent`), those that
// the person has submitted, and those that they have only typed.

import { isEmpty } from '@zelto/utils/values'
import { type AnswerState, type FormDraft, pageValues, unsubmitPage } from './answerState'
import { type Answers, type FormDefinition } from './FormRules'
import { mergeServerAnswers } from './mergeServerAnswers'
import { isSamePage } from './samePage'

/**
 * Makes the state with which a form opens: from the server's answers, and from the draft that this device has stored, if any.
 */
export const openForm = (
  form: FormDefinition,
  serverAnswers: Answers,
  draft: FormDraft = {},
): AnswerState => {
  const state: AnswerState = { base: serverAnswers, submitted: serverAnswers, typed: {} }
  return isEmpty(draft) ? state : mergeServerAnswers(form, { ...state, ...draft }, serverAnswers)
}

/**
 * Merges the server's answers before a save. `pageIndex` is that of the page that the person has just submitted. `sent` of the
 * new state has the answers to send.
 *
 * Nobody should send answers that they haven't seen. So `sent` is undefined if another device has changed answers on this page.
 * The page then counts as not submitted, until the person has checked it and presses the button again.
 */
export const beginSave = (
  form: FormDefinition,
  state: AnswerState,
  pageIndex: number,
  serverAnswers: Answers,
): AnswerState => {
  const merged = mergeServerAnswers(form, state, serverAnswers)
  const isPageUnchanged = isSamePage(
    form,
    pageIndex,
    pageValues(form, state, pageIndex),
    pageValues(form, merged, pageIndex),
  )
  return isPageUnchanged ? { ...merged, sent: merged.submitted } : unsubmitPage(form, merged, pageIndex)
}

/**
 * Merges the server's answers after a successful save. `sent` has the answers that were sent, and `serverAnswers` those that
 * the server has now, as far as they are known. The person may have gone on typing during the save.
 */
export const endSave = (
  form: FormDefinition,
  state: AnswerState,
  sent: Answers,
  serverAnswers: Answers = {},
): AnswerState => {
  // The server may store an answer in another format than it was sent, such as 47 for "4 7". In a first merge, the submitted
  // answers get that format. Otherwise it would look like a change by another device, and would replace what was typed since.
  const sentAsStored = Object.fromEntries(
    Object.entries(serverAnswers).filter(([key]) => !isEmpty(sent[key])),
  )
  const saved = mergeServerAnswers(form, { base: sent, submitted: state.submitted, typed: {} }, sentAsStored)

  // All other differences are changes by other devices.
  return mergeServerAnswers(form, { ...saved, typed: state.typed }, serverAnswers)
}
