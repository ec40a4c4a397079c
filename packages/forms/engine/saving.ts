// What happens to the answers of a form when it opens, and before and after each save. Another device may have changed the answers on
// the server meanwhile.

import { isEmpty } from '@zelto/utils/values'
import { type AnswerState, type FormDraft, unsubmitPage, valuesOn } from './answerState'
import { type Answers, type FormDefinition } from './FormRules'
import { mergeServerAnswers } from './mergeServerAnswers'
import { isSamePage } from './samePage'

/** The state with which a form opens. A draft from this device is merged with what the server has by now. */
export const openForm = (
  form: FormDefinition,
  serverAnswers: Answers,
  draft: FormDraft = {},
): AnswerState => {
  const state: AnswerState = { base: serverAnswers, submitted: serverAnswers, typed: {} }
  return isEmpty(draft) ? state : mergeServerAnswers(form, { ...state, ...draft }, serverAnswers)
}

/**
 * Prepares a save after the page at `pageIndex` was submitted. `sent` of the new state has the answers to send.
 *
 * Nobody should send answers that they haven't seen. So there is no `sent` if another device has changed answers on this page. The page
 * then counts as not submitted, until the person has checked it and presses the button again.
 */
export const beginSave = (
  form: FormDefinition,
  state: AnswerState,
  pageIndex: number,
  serverAnswers: Answers,
): AnswerState => {
  const merged = mergeServerAnswers(form, state, serverAnswers)
  const valuesBefore = valuesOn(form, state, pageIndex)
  const isUnchanged = isSamePage(form, pageIndex, valuesBefore, valuesOn(form, merged, pageIndex))
  return isUnchanged ? { ...merged, sent: merged.submitted } : unsubmitPage(form, merged, pageIndex)
}

/**
 * Updates the state after a successful save. `sent` has the answers that were sent, `serverAnswers` what the server has now, as far as
 * the host knows. The person may have gone on typing during the save.
 */
export const endSave = (
  form: FormDefinition,
  state: AnswerState,
  sent: Answers,
  serverAnswers: Answers = {},
): AnswerState => {
  // The server may have stored an answer in another way than it was sent, such as 47 for "4 7". First the submitted answers take that
  // over. Otherwise it would look as if another device had changed the answer, and would replace what was typed since.
  const sentAsStored = Object.fromEntries(
    Object.entries(serverAnswers).filter(([key]) => !isEmpty(sent[key])),
  )
  const saved = mergeServerAnswers(form, { base: sent, submitted: state.submitted, typed: {} }, sentAsStored)

  // Whatever still differs does come from another device, also an answer to a question that was sent without one.
  return mergeServerAnswers(form, { ...saved, typed: state.typed }, serverAnswers)
}
