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
  isComplete: boolean
  send: Send
  /** Called when something else is left that the server doesn't have yet. */
  tellDraft: (isComplete: boolean) => void
}

/** Has the host send the answers, and notes what the server has by that. Rejects if they were refused. */
export const sendPage = async ({ form, state, place, values, isComplete, send, tellDraft }: PageToSend) => {
  let sent: Values | undefined = values
  let storedAfter: Values | undefined
  const isSaved = await send(values, isComplete, {
    isChanged: () => state.hasTyped(place),
    catchUp: storedBefore => {
      const { next, isSeen } = beginSave(form, state.read(), place, storedBefore)
      state.update(next)
      // A draft has to say what is sent now: the answer may never come.
      tellDraft(false)
      sent = isSeen ? next.submitted : undefined
      return sent
    },
    takeStored: answers => {
      storedAfter = answers
    },
  })
  if (!sent) throw CHANGED_ELSEWHERE
  if (isSaved === false) return
  state.update(endSave(form, state.read(), sent, storedAfter))
  tellDraft(isComplete)
}
