import { isEmpty } from '@zelto/utils/values'
import { type AnswerState, keepTyped, valuesOn } from './answerState'
import { completeAnswers } from './completeAnswers'
import { fieldValues } from './fieldValues'
import { type Answers, type FormDefinition, type Question } from './FormRules'
import { mergeAnswers } from './mergeAnswers'
import { questionsWithPageConditions } from './pageQuestions'

/**
 * Merges the answers that the server has by now into those of the form, since another device may have changed them. What was typed
 * and not submitted is merged as well, and stays typed.
 */
export const mergeServerAnswers = (
  form: FormDefinition,
  state: AnswerState,
  serverAnswers: Answers,
): AnswerState => {
  const { base, sent, submitted, typed } = state
  const pageIndexes = [...form.pages.keys()]
  const allQuestions = pageIndexes.flatMap(pageIndex => questionsWithPageConditions(form, pageIndex))
  const allKeys = allQuestions.map(({ key }) => key)
  const theirs: Answers = completeAnswers(serverAnswers, base, allKeys)
  const merge = (mine: Answers, questions: readonly Question[]) =>
    mergeAnswers(form.rules, questions, { base, mine, theirs, sent: sent ? [sent] : [] })

  let merged: AnswerState = { base: theirs, submitted: merge(submitted, allQuestions), typed: {} }
  for (const pageIndex of pageIndexes) {
    if (isEmpty(typed[pageIndex])) continue
    // All values of the page are merged, not only the typed ones: a typed row counts only with the "Yes" above it.
    const values = merge(valuesOn(form, state, pageIndex), questionsWithPageConditions(form, pageIndex))
    merged = keepTyped(form, merged, pageIndex, fieldValues(form.pages[pageIndex]!, values, form.rules))
  }
  return merged
}
