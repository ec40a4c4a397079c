import { isEmpty } from '@zelto/utils/values'
import { type Answers, type FormDefinition } from './engine/FormRules'
import { beginSave, endSave } from './engine/saving'
import { type useAnswerState } from './useAnswerState'

/** For the host of a form, which is the component that shows it and saves its answers: what it can use during a save. */
export interface Submission {
  /** Whether the person has changed the page since they submitted it. */
  isChanged: () => boolean
  /**
   * Merges the server's newest answers into those of the form, and returns the answers to send. Call it before you send any, if
   * another device may have changed them. Returns undefined if the merge has changed the visible page. Then send nothing: the
   * form asks the person to check the page first.
   */
  mergeServerAnswers: (serverAnswers: Answers) => Answers | undefined
  /** Tells the form which answers the server has after the save. Optional, since a host may not know them. */
  setSavedAnswers: (serverAnswers: Answers) => void
}

/** The error with which `savePage` rejects if another device has changed the page, and the person has to check it. */
export const CHANGED_ELSEWHERE = new Error('The page has other answers now')

interface PageToSave {
  form: FormDefinition
  answers: ReturnType<typeof useAnswerState>
  /** The page whose button was pressed. Its answers are among the submitted ones already. */
  pageIndex: number
  /**
   * The host's function that sends the answers. It rejects if that fails. If the host shows the next page all the same, it
   * returns false instead, and the answers are sent again with that page.
   */
  save: (submission: Submission) => unknown
}

/**
 * Has the host save all submitted answers. Returns whether the server has them now. Rejects like `save`, or with
 * `CHANGED_ELSEWHERE`.
 */
export const savePage = async ({ form, answers, pageIndex, save }: PageToSave) => {
  const progress: {
    /** The answers that the host sends. Undefined if the person has to check the page first. */
    sent?: Answers
    /** The answers that the server has after the save, if the host knows them. */
    saved?: Answers
  } = { sent: answers.read().submitted }

  const result = await save({
    isChanged: () => !isEmpty(answers.read().typed[pageIndex]),
    mergeServerAnswers: serverAnswers => {
      const { sent } = answers.mergeState(state => beginSave(form, state, pageIndex, serverAnswers))
      progress.sent = sent
      return sent
    },
    setSavedAnswers: serverAnswers => {
      progress.saved = serverAnswers
    },
  })

  const { sent, saved } = progress
  if (!sent) throw CHANGED_ELSEWHERE
  if (result === false) return false
  answers.mergeState(state => endSave(form, state, sent, saved))
  return true
}
