import { isEmpty } from '@zelto/utils/values'
import { type FormDefinition } from './engine/FormRules'
import { beginSave, endSave } from './engine/saving'
import { type Values } from './engine/startingValues'
import { type useAnswerState } from './useAnswerState'

/** What the host can use while it saves the answers of a page. The host is the component that shows the form. */
export interface Submission {
  /** Whether the person has gone on typing since. */
  isChanged: () => boolean
  /**
   * For a host that asks the server for its latest answers (`stored`) before it sends any, since another device may have
   * changed them. They are merged with those of the form. Gives what to send, or nothing if the page looks different by that:
   * then the person has to check it first.
   */
  catchUp: (stored: Values) => Values | undefined
  /** For a host that knows which answers the server has after the save. */
  takeStored: (stored: Values) => void
}

/** Why a page wasn't sent that looks different with the answers of another device. */
export const CHANGED_ELSEWHERE = new Error('The page has other answers now')

interface PageToSend {
  form: FormDefinition
  answers: ReturnType<typeof useAnswerState>
  /** The place of the page among all of the form. It is submitted already. */
  place: number
  /** How the host saves the submitted answers. It gives false if that has failed, but the next page is shown all the same. */
  save: (submission: Submission) => unknown
}

/**
 * Has the host save the answers, and notes what the server has by that. Gives whether it has them now. Rejects if they were
 * refused, or if the person has to check the page first.
 */
export const sendPage = async ({ form, answers, place, save }: PageToSend) => {
  const outcome: {
    /** What the host sends. Nothing if the person has to check the page first. */
    sent?: Values
    /** What the server has after that, as far as the host knows. */
    stored?: Values
  } = { sent: answers.read().submitted }

  const isSaved = await save({
    isChanged: () => !isEmpty(answers.read().typed[place]),
    catchUp: stored => {
      const merged = beginSave(form, answers.read(), place, stored)
      answers.showMerged(merged)
      outcome.sent = merged.sent
      return merged.sent
    },
    takeStored: stored => {
      outcome.stored = stored
    },
  })
  if (!outcome.sent) throw CHANGED_ELSEWHERE
  if (isSaved === false) return false
  answers.showMerged(endSave(form, answers.read(), outcome.sent, outcome.stored))
  return true
}
