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
  /** Makes the answers of the form out of a stored history. */
  readAnswers: (history: RoviviHistoryTask | null | undefined) => Answers
  /** Whether the health history is complete with the last page. */
  isLastForm: boolean
}

/**
 * Gives a function that saves all answers of a form so far. Another device may have changed some meanwhile. So it first loads what
 * the portal has. If that changes the page on show, the person has to check it: nothing is sent, and the function gives 'changed
 * elsewhere'. It rejects if the save fails.
 */
export const useHistorySave = ({ readAnswers, isLastForm }: HistoryFormRules) => {
  const context = useLatest(useContext(RoviviHistoryContext))
  const { epGet } = useRequestContext()

  const send = async (answers: Answers, status: object) => {
    const reply = await context.current.updateRoviviHistory({ ...answers, ...status })
    if (!reply) throw new Error('The session has ended')
    return { ...answers, ...formatResponse<RoviviHistoryAnswer>(reply) }
  }

  const save = async (isLastPage: boolean, { mergeServerAnswers, setSavedAnswers }: Submission) => {
    const theirs = (await loadStatuses(epGet))?.tasks?.roviviHistory ?? context.current.roviviHistory
    const theirAnswers = readAnswers(theirs)
    // The form takes over what others have changed, and gives all its answers. It gives none if the person has to check them.
    const answers = mergeServerAnswers(theirAnswers)
    if (!answers) return 'changed elsewhere'

    // The history can be completed only once, and stays so.
    const wasComplete = !!theirs?.isComplete
    const isComplete = wasComplete || (isLastForm && isLastPage)
    const status = wasComplete ? {} : { is_complete: isComplete }

    const toSend = answersToSend(answers, theirAnswers)
    const { labsRequirement, ...saved } = await send(toSend, status).catch(failure => {
      // An emptied answer is sent as null. If the portal refuses that, all others are saved, and the old answer shows again.
      const filled = Object.entries(toSend).filter(([, answer]) => answer !== null)
      const hasEmptied = filled.length < Object.keys(toSend).length
      if (hasEmptied && isRefusal(failure)) return send(Object.fromEntries(filled), status)
      throw failure
    })

    // The app and the form go on with all that the portal has now.
    const stored = { ...theirs, ...saved, isComplete }
    context.current.setRoviviHistory?.(stored)
    setSavedAnswers(readAnswers(stored))
    return { isComplete, labsRequirement }
  }

  // One save after the other, also of a form that was closed since: a late one would undo a newer one.
  return (isLastPage: boolean, submission: Submission) => inHistoryTurn(() => save(isLastPage, submission))
}
