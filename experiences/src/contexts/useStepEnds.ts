import { captureException } from '@zelto/platform/crashReporter'
import { useLatest } from '@zelto/ui-kit/hooks/useLatest'
import { noop } from '@zelto/utils/noop'
import { type RoviviHistoryAnswer } from '@zelto/wire/enrollment'
import { useContext, useRef } from 'react'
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

  /** If nobody can tell, the applicant isn't kept from the lab work. */
  const findCoverage = (): Promise<boolean> =>
    epGet('/normalized-coverages').then(
      coverages => coverages?.length !== 0,
      () => true,
    )

  const startInsuranceEnd = async (zeltoId: string) => {
    const { roviviHistory, opsTasks, labsRequirement, clientFeatureFlags, assignSeries } = context.current
    const variant = clientFeatureFlags.streamlinedEnrollmentFlag
    // The health history may have been completed on another device, which left to this one what needs both steps.
    const statuses = await findStatuses()
    const nextSteps = getActionsAfterInsurance(
      statuses.tasks?.roviviHistory ?? roviviHistory,
      opsTasks,
      statuses.labsRequirement ?? labsRequirement,
      variant,
    )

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
    const hasCoverage = await findCoverage()
    const nextSteps = getFinalEnrollmentActions(hasCoverage, true, opsTasks, labsRequirement, variant)

    replaceCard(user.zeltoId, ROVIVI_INFO_ACTION, nextSteps).catch(captureException)
    const series = variant === STREAMLINED_ACCELERATED_VARIANT ? [ABOUT_THE_ZELTO_TREATMENT_SERIES] : []
    assignSeries(user.zeltoId, series).catch(captureException)
  }

  return { endInsurance, endHistory }
}
