import { captureException } from '@zelto/platform/crashReporter'
import { useLatest } from '@zelto/ui-kit/hooks/useLatest'
import { noop } from '@zelto/utils/noop'
import { type RoviviHistoryAnswer } from '@zelto/wire/enrollment'
import { useContext, useRef } from 'react'
import { hasCoverage } from '../insurance/hasCoverage'
import {
  ABOUT_THE_ZELTO_TREATMENT_SERIES,
  BASICS_OF_BLOOD_GUCOSE_SERIES,
  getActionsAfterInsurance,
  getContentId,
  getFinalEnrollmentActions,
  INSURANCE_ACTION,
  ROVIVI_INFO_ACTION,
} from './enrollmentActions'
import { STREAMLINED_ACCELERATED_VARIANT } from './featureFlags'
import { loadStatuses } from './loadStatuses'
import { useRequestContext } from './RequestContext'
import { RoviviHistoryContext } from './RoviviHistoryContext'

/**
 * Gives a function for each step of the enrollment whose end the app tells the back end: the next steps become cards on Today,
 * then the card of the ended step goes. Both functions resolve once that is under way, and never reject. `env` is the back end's
 * environment, such as "PRODUCTION".
 */
export const useStepEnds = (env: string | undefined) => {
  // Read when a step ends, since the flags may arrive while its form is open.
  const context = useLatest(useContext(RoviviHistoryContext))
  const { epGet } = useRequestContext()
  /** Absent until the insurance step ends, and again if that fails. */
  const insuranceEnd = useRef<Promise<void>>(undefined)

  const replaceCard = async (zeltoId: string, endedStep: string, nextSteps: string[]) => {
    const { assignActions, retrieveAndCompleteActions } = context.current
    await assignActions(zeltoId, nextSteps)
    // The old card goes last. If the next steps can't be assigned, it leads back to its step, which then ends once more.
    await retrieveAndCompleteActions(zeltoId, { actionContentId: getContentId(env, endedStep) })
  }

  /** A step also ends if they can't be loaded. */
  const findStatuses = async () => (await loadStatuses(epGet).catch(noop)) ?? {}

  const startInsuranceEnd = async (zeltoId: string) => {
    // Another device may have completed the health history, before there was an insurance. What needs both is assigned here.
    const statuses = await findStatuses()
    // Read after that wait: what the form has just saved is in the context only since the last render.
    const { roviviHistory, opsTasks, labsRequirement, clientFeatureFlags, assignSeries } = context.current
    const variant = clientFeatureFlags.streamlinedEnrollmentFlag
    const nextSteps = getActionsAfterInsurance({
      history: statuses.tasks?.roviviHistory ?? roviviHistory,
      opsTasks,
      labsRequirement: statuses.labsRequirement ?? labsRequirement,
      streamlinedFlag: variant,
    })

    replaceCard(zeltoId, INSURANCE_ACTION, nextSteps).catch(error => {
      insuranceEnd.current = undefined
      captureException(error)
    })
    if (variant === STREAMLINED_ACCELERATED_VARIANT)
      assignSeries(zeltoId, [BASICS_OF_BLOOD_GUCOSE_SERIES]).catch(captureException)
  }

  /** For each save of the insurance, and for who skips it: only the first call ends the step. */
  const endInsurance = async () => {
    const zeltoId = context.current.user?.zeltoId
    if (!zeltoId) return
    insuranceEnd.current ??= startInsuranceEnd(zeltoId)
    await insuranceEnd.current
  }

  /** For the portal's answer to the last page of the health history. It may be empty. */
  const endHistory = async (answer: RoviviHistoryAnswer) => {
    const { user, opsTasks, clientFeatureFlags, assignSeries } = context.current
    const variant = clientFeatureFlags.streamlinedEnrollmentFlag
    if (!user?.zeltoId) return
    const { labsRequirement } = answer.labsRequirement ? answer : await findStatuses()
    const isHistoryComplete = true
    const nextSteps = getFinalEnrollmentActions(
      await hasCoverage(epGet),
      isHistoryComplete,
      opsTasks,
      labsRequirement,
      variant,
    )

    replaceCard(user.zeltoId, ROVIVI_INFO_ACTION, nextSteps).catch(captureException)
    // An empty list is sent, too.
    const series = variant === STREAMLINED_ACCELERATED_VARIANT ? [ABOUT_THE_ZELTO_TREATMENT_SERIES] : []
    assignSeries(user.zeltoId, series).catch(captureException)
  }

  return { endInsurance, endHistory }
}
