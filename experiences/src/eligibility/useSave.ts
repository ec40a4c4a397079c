import { useLatest } from '@zelto/ui-kit/hooks/useLatest'
import { createQueue } from '@zelto/utils/createQueue'
import { trimTexts } from '@zelto/utils/texts'
import { type NormalizedCoverage, type NormalizedEligibilityResponse } from '@zelto/wire/eligibility'
import { useContext, useRef } from 'react'
import { loadStatuses } from '../contexts/loadStatuses'
import { useRequestContext } from '../contexts/RequestContext'
import { RoviviHistoryContext } from '../contexts/RoviviHistoryContext'
import { type Submission } from '../dynamicForm/DynamicForm'
import { queueHistoryRequest } from '../roviviHistory/queueHistoryRequest'
import { type Answers, loadCoverage, saveCoverage } from './coverageRequests'
import { startingAnswers } from './startingAnswers'
import { updateUserReq } from './updateUserReq'

/**
 * For whatever reads or changes the insurance. As long as an earlier save is under way, also one of a form that is long
 * closed, nobody knows whether there is an insurance to change: a second one would be created.
 */
export const inCoverageTurn = createQueue()

interface Save {
  submission: Submission
  /** Whether the page also asks for the name and the birth date. */
  hasPerson: boolean
  /** The insurer's newest response, which the form can show. */
  response: NormalizedEligibilityResponse | undefined
  /** Called when the answers begin to go out. */
  onSend: () => void
}

/**
 * Gives a function that saves a form: it reads what the portal has, merges the answers with that, and sends the coverage, the
 * consent that the insurance may pay the programme, and the person.
 */
export const useSave = () => {
  const context = useContext(RoviviHistoryContext)
  const latest = useLatest(context)
  const requests = useRequestContext()
  const { epGet, epPatch } = requests
  /** The consent that the portal has accepted. It isn't sent again. */
  const acceptedConsent = useRef<unknown>(undefined)

  /** Reads what the portal has. For what can't be read, the copy counts that this device has loaded earlier. */
  const readStored = async (hasPerson: boolean) => {
    const [statuses, coverage] = await Promise.all([
      queueHistoryRequest(() => loadStatuses(epGet)).catch(failure => {
        // What can't be read isn't overwritten. The coverage alone can be saved without it.
        if (hasPerson) throw failure
      }),
      loadCoverage(epGet),
    ])
    const copy = latest.current
    return {
      user: statuses?.user ?? copy.user,
      roviviHistory: statuses?.tasks?.roviviHistory ?? copy.roviviHistory,
      opsTasks: statuses?.opsTasks ?? copy.opsTasks,
      isHistoryKnown: !!statuses?.tasks,
      coverage,
    }
  }
  type Stored = Awaited<ReturnType<typeof readStored>>

  const saveConsent = async (consent: unknown, { roviviHistory, isHistoryKnown }: Stored) => {
    if (consent === undefined || consent === acceptedConsent.current) return
    const aobAccepted = !!consent
    // The consent is part of the health history, which must not be opened again once it is complete.
    const isOpen = isHistoryKnown && !roviviHistory?.isComplete
    const changes = { aob_accepted: aobAccepted, ...(isOpen && { is_complete: false }) }
    if (!(await queueHistoryRequest(() => context.updateRoviviHistory(changes))))
      throw new Error('The session has ended')
    acceptedConsent.current = consent
    context.setRoviviHistory?.({ ...latest.current.roviviHistory, ...roviviHistory, aobAccepted })
  }

  const savePerson = async (answers: Answers) => {
    const changes = updateUserReq(answers)
    await epPatch('/users/self', changes)
    context.setUser?.({ ...latest.current.user, ...changes })
  }

  /**
   * Gives the coverage as it is stored then. Sends nothing if another device has stored other answers to this page: they are
   * on show then, and the person can send them.
   */
  return ({
    submission,
    hasPerson,
    response,
    onSend,
  }: Save): Promise<NormalizedCoverage | 'changedElsewhere'> =>
    inCoverageTurn(async () => {
      const stored = await readStored(hasPerson)
      const merged = submission.mergeServerAnswers(
        startingAnswers({ ...stored, eligibilityResponse: response }),
      )
      if (!merged) return 'changedElsewhere'

      onSend()
      // No insurer knows a member id with a blank at its end.
      const answers: Answers = trimTexts(merged)
      const coverage = await saveCoverage(requests, answers, stored.coverage)
      await saveConsent(answers.acceptAssignmentOfBenefitConsent, stored)
      if (hasPerson) await savePerson(answers)
      return coverage
    })
}
