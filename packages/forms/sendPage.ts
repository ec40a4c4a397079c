import { type FormDefinition } from './engine/FormRules'
import { beginSave, endSave } from './engine/saving'
import { type Values } from './engine/startingValues'
import { type useAnswerState } from './useAnswerState'

/** What the host can use while it sends the answers of a page. The host is the component that shows the form. */
export interface Submission {
  /** Whether the person has gone on typing since. */
  isChanged: () => boolean
  /**
   * For a host that asks the server for its latest answers before it sends any, since another device may have changed them.
   * Gives what to send. It gives nothing if the page looks different by that: then the person has to check it first.
   */
  catchUp: (stored: Values) => Values | undefined
  /** For a host that knows which answers the server has after the save. */
  takeStored: (answers: Values) => void
}

/** Gets all answers so far. Gives false if it goes on although the server doesn't have them. */
export type Send = (values: Values, isLastPage: boolean, submission: Submission) => unknown

/** Why a page wasn't sent that looks different with the answers of another device. */
export const CHANGED_ELSEWHERE = new Error('The page has other answers now')

interface PageToSend {
  form: FormDefinition
  state: ReturnType<typeof useAnswerState>
  /** The place of the page among all of the form. */
  place: number
  /** All answers so far, with those of the page. */
  values: Values
  /** Whether no page follows. */
  isLast: boolean
  send: Send
  /** Called at each `catchUp`, once its answers are merged. */
  onCatchUp: () => void
}

/**
 * Has the host send the answers, and notes what the server has by that. Gives whether it has them now. Rejects if they were
 * refused, or if the person has to check the page first.
 */
export const sendPage = async ({ form, state, place, values, isLast, send, onCatchUp }: PageToSend) => {
  // What the host tells while it sends.
  const save: { sent: Values; needsCheck: boolean; stored?: Values } = { sent: values, needsCheck: false }

  const isSaved = await send(values, isLast, {
    isChanged: () => state.hasTyped(place),
    catchUp: stored => {
      const { next, needsCheck } = beginSave(form, state.read(), place, stored)
      state.update(next)
      onCatchUp()
      save.sent = next.submitted
      save.needsCheck = needsCheck
      return needsCheck ? undefined : next.submitted
    },
    takeStored: answers => {
      save.stored = answers
    },
  })
  if (save.needsCheck) throw CHANGED_ELSEWHERE
  if (isSaved === false) return false
  state.update(endSave(form, state.read(), save.sent, save.stored))
  return true
}
