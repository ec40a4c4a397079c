import { useLatest } from '@zelto/ui-kit/hooks/useLatest'
import { formatResponse } from '@zelto/utils/keyCase'
import { type RoviviHistoryAnswer, type RoviviHistoryTask } from '@zelto/wire/enrollment'
import { useContext } from 'react'
import { isRefusal } from '../contexts/isRefusal'
import { loadStatuses } from '../contexts/loadStatuses'
import { useRequestContext } from '../contexts/RequestContext'
import { RoviviHistoryContext } from '../contexts/RoviviHistoryContext'
import { type Submission } from '../dynamicForm/DynamicForm'
import { type Answers, answersToSend } from './convertAnswers'
import { queueHistoryRequest } from './queueHistoryRequest'

/** The health history has two forms, which differ in this. */
export interface HistoryFormRules {
  /** Returns the answers for the form, out of a stored history. */
  readAnswers: (history: RoviviHistoryTask | null | undefined) => Answers
  /** Whether saving the last page of this form completes the health history. */
  isLastForm: boolean
}

export interface PageToSave {
  submission: Submission
  isLastPage: boolean
}

/**
 * Returns a function that saves all answers of a form so far. First it loads the stored answers, since another device may have
 * changed some of them, and merges them into the form. If that changes the visible page, the person has to check it: nothing is
 * sent then, and the function resolves to "changed elsewhere". It rejects if the save fails.
 */
export const useHistorySave = ({ readAnswers, isLastForm }: HistoryFormRules) => {
  const context = useLatest(useContext(RoviviHistoryContext))
  const { epGet } = useRequestContext()

  const send = async (answers: Answers, status: object) => {
    const response = await context.current.updateRoviviHistory({ ...answers, ...status })
    if (!response) throw new Error('The session has ended')
    // The portal may have changed an answer, so those of the response win.
    return { ...answers, ...formatResponse<RoviviHistoryAnswer>(response) }
  }

  /**
   * Emptied answers are sent as null. If the portal refuses that, sends the other answers alone. The portal then keeps the answer
   * that the person wanted to empty, and after the save it shows up in the form again.
   */
  const sendWithFallback = async (answers: Answers, status: object) => {
    try {
      return await send(answers, status)
    } catch (error) {
      const filledAnswers = Object.entries(answers).filter(([, answer]) => answer !== null)
      const hasEmptiedAnswers = filledAnswers.length < Object.keys(answers).length
      if (!hasEmptiedAnswers || !isRefusal(error as { status?: unknown })) throw error
      return send(Object.fromEntries(filledAnswers), status)
    }
  }

  const save = async ({ submission, isLastPage }: PageToSave) => {
    const stored = (await loadStatuses(epGet))?.tasks?.roviviHistory ?? context.current.roviviHistory
    const storedAnswers = readAnswers(stored)
    const answers = submission.mergeServerAnswers(storedAnswers)
    // The merge has changed the visible page, and so returned nothing to send.
    if (!answers) return 'changed elsewhere'

    // A complete history stays complete, and the portal must not be told so a second time.
    const wasComplete = !!stored?.isComplete
    const isComplete = wasComplete || (isLastForm && isLastPage)
    const status = wasComplete ? {} : { is_complete: isComplete }
    const { labsRequirement, ...savedAnswers } = await sendWithFallback(
      answersToSend(answers, storedAnswers),
      status,
    )

    const saved = { ...stored, ...savedAnswers, isComplete }
    context.current.setRoviviHistory?.(saved)
    // The form shows these answers from now on, except where the person has typed something else during the save.
    submission.setSavedAnswers(readAnswers(saved))
    return { isComplete, labsRequirement }
  }

  return (page: PageToSave) => queueHistoryRequest(() => save(page))
}
