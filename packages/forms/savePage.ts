import { isEmpty } from '@zelto/utils/values'
import { type Answers, type FormDefinition } from './engine/FormRules'
import { beginSave, endSave } from './engine/saving'
import { type useAnswerState } from './useAnswerState'

/** What a host can use while it saves the answers of a page. The host is the component that shows the form and sends its answers. */
export interface Submission {
  /** Whether the person has changed the page since they submitted it. */
  isChanged: () => boolean
  /**
   * Merges the server's newest answers into those of the form. A host calls it before it sends anything, if another device may have
   * changed them. Returns the answers to send, or undefined if the merge has changed the page: then nothing may be sent, and the form
   * asks the person to check the page.
   */
  mergeServerAnswers: (serverAnswers: Answers) => Answers | undefined
  /** Tells the form which answers the server has after the save. Hosts that don't know it leave it out. */
  setSavedAnswers: (serverAnswers: Answers) => void
}

/** The error with which `savePage` rejects if the person has to check the page, because another device has changed its answers. */
export const CHANGED_ELSEWHERE = new Error('The page has other answers now')

interface PageToSave {
  form: FormDefinition
  answers: ReturnType<typeof useAnswerState>
  /** The page whose button was pressed. It is already submitted. */
  pageIndex: number
  /** The host's function that sends the answers. It rejects if they are refused. See `onSubmit` of the forms for `false`. */
  save: (submission: Submission) => unknown
}

/**
 * Has the host save all submitted answers. Returns whether the server has them: a host may return false from `save`, and show the next
 * page although the save has failed. Rejects if the answers were refused, or with `CHANGED_ELSEWHERE`.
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
      const mergedState = beginSave(form, answers.read(), pageIndex, serverAnswers)
      answers.replaceState(mergedState)
      progress.sent = mergedState.sent
      return mergedState.sent
    },
    setSavedAnswers: serverAnswers => {
      progress.saved = serverAnswers
    },
  })

  if (!progress.sent) throw CHANGED_ELSEWHERE
  if (result === false) return false
  answers.replaceState(endSave(form, answers.read(), progress.sent, progress.saved))
  return true
}
