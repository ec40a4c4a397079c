import { isEmpty } from '@zelto/utils/values'
import { type AnswerState, pageValues, storeTypedValues } from './answerState'
import { completeAnswers } from './completeAnswers'
import { toFieldValues } from './fieldValues'
import { type Answers, type FormDefinition, type Question } from './FormRules'
import { mergeAnswers } from './mergeAnswers'
import { questionsWithPageConditions } from './pageQuestions'

/**
 * Merges the newest answers of the server into the state of a form, since another device may have changed them. What was typed
 * and not submitted is merged as well, and stays unsubmitted.
 */
export const mergeServerAnswers = (
  form: FormDefinition,
  state: AnswerState,
  serverAnswers: Answers,
): AnswerState => {
  const { base, sent, submitted, typed } = state
  const questionsByPage = form.pages.map((_, pageIndex) => questionsWithPageConditions(form, pageIndex))
  const allQuestions = questionsByPage.flat()

  const allKeys = allQuestions.map(({ key }) => key)
  const theirs = completeAnswers(serverAnswers, base, allKeys)
  const merge = (questions: readonly Question[], mine: Answers) =>
    mergeAnswers(form.rules, questions, { base, mine, theirs, sent: sent ? [sent] : [] })

  // `sent` isn't needed any more, because now it's certain what the server has.
  let merged: AnswerState = { base: theirs, submitted: merge(allQuestions, submitted), typed: {} }

  for (const [pageIndex, questions] of questionsByPage.entries()) {
    if (isEmpty(typed[pageIndex])) continue
    // Submitted answers of the page belong to the typed ones, such as the "Yes" below which a row was added. So all are merged
    // together.
    const values = merge(questions, pageValues(form, state, pageIndex))
    merged = storeTypedValues(
      form,
      merged,
      pageIndex,
      toFieldValues(form.pages[pageIndex]!, values, form.rules),
    )
  }
  return merged
}
