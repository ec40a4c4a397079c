import { captureException } from '@zelto/platform/crashReporter'
import { useLatest } from '@zelto/ui-kit/hooks/useLatest'
import { noop } from '@zelto/utils/noop'
import { type RoviviHistoryAnswer } from '@zelto/wire/enrollment'
import { useContext, useRef } from 'react'
import { hasCoverage } from '../insurance/hasCoverage'
import {
  ABOUT_THE_ZELTO_TREATMENT_SERIES,
  BASICS_OF_BLOOD_GUCOSE_SERIES as BASICS_OF_BLOOD_GLUCOSE_SERIES,
  getActionsAfterHistory,
  getActionsAfterInsurance,
  getContentId,
  INSURANCE_ACTION,
  ROVIVI_INFO_ACTION,
} from './enrollmentActions'
import { STREAMLINED_ACCELERATED_VARIANT } from './featureFlags'
import { loadStatuses } from './loadStatuses'
import { useRequestContext } from './RequestContext'
import { RoviviHistoryContext } from './RoviviHistoryContext'

/**
 * Each step of an applicant is a card on Today, and two of them are done in the shared flows: the insurance and the health
 * history. The returned functions end such a step. They have the back end assign the cards of the next steps, and then complete
 * the card of this one. They don't wait for that, and never reject. `env` is the back end's environment, such as "PRODUCTION".
 */
export const useStepEnds = (env: string | undefined) => {
  // A ref, because flags and answers may arrive while a step ends. The latest ones count.
  const context = useLatest(useContext(RoviviHistoryContext))
  const { epGet } = useRequestContext()

  /**
   * Rejects if the next steps can't be assigned. The card of this step then stays, and with it the person can end the step
   * again.
   */
  const replaceCard = async (zeltoId: string, endedStep: string, nextSteps: string[]) => {
    const { assignActions, retrieveAndCompleteActions } = context.current
    await assignActions(zeltoId, nextSteps)
    await retrieveAndCompleteActions(zeltoId, { actionContentId: getContentId(env, endedStep) })
  }

  /** Returns an empty record if the request fails. The step then ends with what the context knows. */
  const findStatuses = async () => (await loadStatuses(epGet).catch(noop)) ?? {}

  /**
   * The end of the insurance step, once it has begun. Undefined again if the card couldn't be replaced, so that the next call
   * retries.
   */
  const insuranceEnd = useRef<Promise<void>>(undefined)

  const startInsuranceEnd = async (zeltoId: string) => {
    // The health history may have been completed on another device since the context was loaded.
    const statuses = await findStatuses()
    const { roviviHistory, opsTasks, labsRequirement, clientFeatureFlags, assignSeries } = context.current
    const { streamlinedEnrollmentFlag: streamlinedFlag } = clientFeatureFlags
    const nextSteps = getActionsAfterInsurance(statuses.tasks?.roviviHistory ?? roviviHistory, {
      opsTasks,
      labsRequirement: statuses.labsRequirement ?? labsRequirement,
      streamlinedFlag,
    })

    replaceCard(zeltoId, INSURANCE_ACTION, nextSteps).catch(error => {
      insuranceEnd.current = undefined
      captureException(error)
    })
    if (streamlinedFlag === STREAMLINED_ACCELERATED_VARIANT)
      assignSeries(zeltoId, [BASICS_OF_BLOOD_GLUCOSE_SERIES]).catch(captureException)
  }

  /** Call it after each save of the insurance, or when the person skips it. Only the first call ends the step. */
  const endInsurance = async () => {
    const zeltoId = context.current.user?.zeltoId
    if (!zeltoId) return
    insuranceEnd.current ??= startInsuranceEnd(zeltoId)
    await insuranceEnd.current
  }

  /**
   * Call it once the whole health history is saved. `response` is what the enrollment portal has sent back for the last page.
   * It may not say whether lab work is needed. Then the portal is asked for that.
   */
  const endHistory = async (response: RoviviHistoryAnswer) => {
    const { user, opsTasks, clientFeatureFlags, assignSeries } = context.current
    const { streamlinedEnrollmentFlag: streamlinedFlag } = clientFeatureFlags
    if (!user?.zeltoId) return
    const { labsRequirement } = response.labsRequirement ? response : await findStatuses()
    const nextSteps = getActionsAfterHistory(await hasCoverage(epGet), {
      opsTasks,
      labsRequirement,
      streamlinedFlag,
    })

    replaceCard(user.zeltoId, ROVIVI_INFO_ACTION, nextSteps).catch(captureException)
    // An empty list assigns nothing. But after the request, Today loads its cards again (`onChange` in `actionCalls.ts`).
    const isAccelerated = streamlinedFlag === STREAMLINED_ACCELERATED_VARIANT
    const series = isAccelerated ? [ABOUT_THE_ZELTO_TREATMENT_SERIES] : []
    assignSeries(user.zeltoId, series).catch(captureException)
  }

  return { endInsurance, endHistory }
}
