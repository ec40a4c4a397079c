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
 * Gives what ends a step of the enrollment: the next steps become cards on Today, then the card of the ended step goes. Both
 * functions resolve as soon as that is under way, and never reject. `env` is the back end's environment, such as "PRODUCTION".
 */
export const useStepEnds = (env: string | undefined) => {
  const context = useLatest(useContext(RoviviHistoryContext))
  const { epGet } = useRequestContext()
  const insuranceEnd = useRef<Promise<void>>(undefined)

  const replaceCard = async (zeltoId: string, endedStep: string, nextSteps: string[]) => {
    const { assignActions, retrieveAndCompleteActions } = context.current
    await assignActions(zeltoId, nextSteps)
    // Not before: if the next steps can't be assigned, the old card leads back to its step, which then ends once more.
    await retrieveAndCompleteActions(zeltoId, { actionContentId: getContentId(env, endedStep) })
  }

  /** Gives an empty record if they can't be loaded: a step ends all the same. */
  const findStatuses = async () => (await loadStatuses(epGet).catch(noop)) ?? {}

  /** If nobody can tell, the applicant isn't kept from the lab work. */
  const findCoverage = (): Promise<boolean> =>
    epGet('/normalized-coverages').then(
      coverages => coverages?.length !== 0,
      () => true,
    )

  const startInsuranceEnd = async (zeltoId: string) => {
    const { opsTasks, clientFeatureFlags, assignSeries, ...known } = context.current
    const variant = clientFeatureFlags.streamlinedEnrollmentFlag
    // Another device may have completed the health history. Only this one assigns what needs both steps.
    const { tasks, labsRequirement = known.labsRequirement } = await findStatuses()
    const history = tasks?.roviviHistory ?? known.roviviHistory
    const nextSteps = getActionsAfterInsurance(history, opsTasks, labsRequirement, variant)

    replaceCard(zeltoId, INSURANCE_ACTION, nextSteps).catch(error => {
      insuranceEnd.current = undefined
      captureException(error)
    })
    if (variant === STREAMLINED_ACCELERATED_VARIANT)
      assignSeries(zeltoId, [BASICS_OF_BLOOD_GUCOSE_SERIES]).catch(captureException)
  }

  /** Called after each save of the insurance, and if it is skipped. The step ends once; only after a failure it does so again. */
  const endInsurance = async () => {
    const zeltoId = context.current.user?.zeltoId
    if (zeltoId) await (insuranceEnd.current ??= startInsuranceEnd(zeltoId))
  }

  /** Called once the health history is complete, with the portal's answer to its last page, which may be empty. */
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
