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
import { inHistoryTurn } from './inHistoryTurn'

/** What a form of the health history says about itself. */
export interface HistoryFormRules {
  /** The answers with which the form shows a stored history. */
  readAnswers: (history: RoviviHistoryTask | null | undefined) => Answers
  /** Whether the health history is complete with the last page. */
  isLastForm: boolean
}

/**
 * Gives a function that saves all answers of a form so far. Another device may have changed them meanwhile, so it first reads
 * what is stored, and the form merges that with its own answers (`catchUp`). If the page on show looks different by that,
 * nothing is sent, and the function gives 'changed elsewhere'. It rejects if the save fails.
 */
export const useHistorySave = ({ readAnswers, isLastForm }: HistoryFormRules) => {
  const context = useLatest(useContext(RoviviHistoryContext))
  const { epGet } = useRequestContext()

  const send = async (answers: Answers, status: object) => {
    const reply = await context.current.updateRoviviHistory({ ...answers, ...status })
    if (!reply) throw new Error('The session has ended')
    return { sent: answers, reply: formatResponse<RoviviHistoryAnswer>(reply) }
  }

  const save = async (isLastPage: boolean, { catchUp, takeStored }: Submission) => {
    const theirs = (await loadStatuses(epGet))?.tasks?.roviviHistory ?? context.current.roviviHistory
    const theirAnswers = readAnswers(theirs)
    const answers = catchUp(theirAnswers)
    if (!answers) return 'changed elsewhere'

    // The history can be completed only once, and stays so.
    const wasComplete = !!theirs?.isComplete
    const isComplete = wasComplete || (isLastForm && isLastPage)
    const status = wasComplete ? {} : { is_complete: isComplete }

    const toSend = answersToSend(answers, theirAnswers)
    const { sent, reply } = await send(toSend, status).catch(failure => {
      // Perhaps the portal takes no null for an answer that was emptied. Then the old one stays there, and shows again.
      const withoutEmptied = answersToSend(answers, {})
      const hasEmptied = Object.keys(withoutEmptied).length < Object.keys(toSend).length
      if (isRefusal(failure) && hasEmptied) return send(withoutEmptied, status)
      throw failure
    })

    // The reply may have answers of other devices, too. The app and the form go on with all that is stored now.
    const { labsRequirement, ...changes } = reply
    const stored = { ...theirs, ...sent, ...changes, isComplete }
    context.current.setRoviviHistory?.(stored)
    takeStored(readAnswers(stored))
    return { isComplete, labsRequirement }
  }

  // One save after the other, also of a form that was closed since: a late one would undo a newer one.
  return (isLastPage: boolean, submission: Submission) => inHistoryTurn(() => save(isLastPage, submission))
}
