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
 * Each step of an applicant is a card on Today. Two of them end in the app: the insurance and the health history. The functions
 * that this gives then replace the card of the step with those of the next ones. They don't wait for the back end to do so, and
 * never reject. `env` is the back end's environment, such as "PRODUCTION".
 */
export const useStepEnds = (env: string | undefined) => {
  // Read as late as possible: flags and answers may arrive while a step ends.
  const context = useLatest(useContext(RoviviHistoryContext))
  const { epGet } = useRequestContext()
  /** Absent until the insurance step ends, and again if its card couldn't be replaced. */
  const insuranceEnd = useRef<Promise<void>>(undefined)

  const replaceCard = async (zeltoId: string, endedStep: string, nextSteps: string[]) => {
    const { assignActions, retrieveAndCompleteActions } = context.current
    await assignActions(zeltoId, nextSteps)
    // Only now, so that a person whose next steps can't be assigned still has this card. With it they can end the step again.
    await retrieveAndCompleteActions(zeltoId, { actionContentId: getContentId(env, endedStep) })
  }

  /** Empty if the portal can't be asked: the step ends all the same. */
  const findStatuses = async () => (await loadStatuses(epGet).catch(noop)) ?? {}

  const startInsuranceEnd = async (zeltoId: string) => {
    // The health history may have been completed on another device.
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

  /** For whoever has saved an insurance, or skips it. The form may save several times: only the first call ends the step. */
  const endInsurance = async () => {
    const zeltoId = context.current.user?.zeltoId
    if (!zeltoId) return
    insuranceEnd.current ??= startInsuranceEnd(zeltoId)
    await insuranceEnd.current
  }

  /** `answer` is what the portal has said to the last page. Without a word on the lab work there, the portal is asked for it. */
  const endHistory = async (answer: RoviviHistoryAnswer) => {
    const { user, opsTasks, clientFeatureFlags, assignSeries } = context.current
    const { streamlinedEnrollmentFlag: streamlinedFlag } = clientFeatureFlags
    if (!user?.zeltoId) return
    const { labsRequirement } = answer.labsRequirement ? answer : await findStatuses()
    const nextSteps = getActionsAfterHistory(await hasCoverage(epGet), {
      opsTasks,
      labsRequirement,
      streamlinedFlag,
    })

    replaceCard(user.zeltoId, ROVIVI_INFO_ACTION, nextSteps).catch(captureException)
    // In other variants the back end gets an empty list, which assigns nothing.
    const isAccelerated = streamlinedFlag === STREAMLINED_ACCELERATED_VARIANT
    assignSeries(user.zeltoId, isAccelerated ? [ABOUT_THE_ZELTO_TREATMENT_SERIES] : []).catch(
      captureException,
    )
  }

  return { endInsurance, endHistory }
}
