import { type AnswerState, type FormDraft, pageValues } from './answerState'
import { type FormDefinition } from './FormRules'
import { pageQuestions } from './pageQuestions'
import { hasSameAnswers } from './samePage'
import { pageStartingValues } from './startingValues'

/** Makes the draft that a host stores on the device. It is empty if the server has all answers. */
export const createDraft = (form: FormDefinition, state: AnswerState): FormDraft => {
  // After a save without a response, nobody knows which of the two the server has.
  const possiblyStored = [state.base, state.sent ?? state.base]

  const isStored = (pageIndex: number) => {
    const values = pageValues(form, state, pageIndex)
    return possiblyStored.every(answers =>
      hasSameAnswers(
        form,
        pageQuestions(form, pageIndex),
        values,
        pageStartingValues(form, pageIndex, answers),
      ),
    )
  }
  return [...form.pages.keys()].every(isStored) ? {} : state
}
