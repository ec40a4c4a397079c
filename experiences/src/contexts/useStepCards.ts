import { captureException } from '@zelto/platform/crashReporter'
import { useLatest } from '@zelto/ui-kit/hooks/useLatest'
import { noop } from '@zelto/utils/noop'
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
 * Each step of an applicant is a card on Today. Once the applicant has completed a step, its card is replaced with those of the
 * next steps. The returned functions do so for the insurance and for the health history. They resolve when the requests are on
 * their way, and never reject. `env` is the back end's environment, such as "PRODUCTION".
 */
export const useStepCards = (env: string | undefined) => {
  // A ref, because flags and records may still be loading when one of the functions is called.
  const context = useLatest(useContext(RoviviHistoryContext))
  const { epGet } = useRequestContext()

  /** If the next steps can't be assigned, this rejects and the old card stays. With it, the applicant can do the step again. */
  const replaceCard = async (zeltoId: string, completedStep: string, nextSteps: string[]) => {
    const { assignActions, retrieveAndCompleteActions } = context.current
    await assignActions(zeltoId, nextSteps)
    await retrieveAndCompleteActions(zeltoId, { actionContentId: getContentId(env, completedStep) })
  }

  /** Asks the enrollment portal how far the applicant is. Resolves to an empty record if that fails. */
  const findStatuses = async () => (await loadStatuses(epGet).catch(noop)) ?? {}

  /** Set once the card of the insurance is being replaced, and cleared if that fails. */
  const insuranceReplacement = useRef<Promise<void>>(undefined)

  const startInsuranceReplacement = async (zeltoId: string) => {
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
      insuranceReplacement.current = undefined
      captureException(error)
    })
    if (streamlinedFlag === STREAMLINED_ACCELERATED_VARIANT)
      assignSeries(zeltoId, [BASICS_OF_BLOOD_GLUCOSE_SERIES]).catch(captureException)
  }

  /**
   * Call it after each save of the insurance, and when the applicant skips it. Only the first call replaces the card. If that
   * fails, the next call tries again.
   */
  const replaceInsuranceCard = async () => {
    const zeltoId = context.current.user?.zeltoId
    if (!zeltoId) return
    insuranceReplacement.current ??= startInsuranceReplacement(zeltoId)
    await insuranceReplacement.current
  }

  /**
   * Call it once the whole health history is saved. The portal's response to the last save may say whether lab work is needed.
   * Pass that as `savedLabsRequirement`. Without it, the portal is asked again, because what the context knows is older than
   * the saved answers. If the portal can't say, lab work is needed.
   */
  const replaceHistoryCard = async (savedLabsRequirement?: string) => {
    const { user, opsTasks, clientFeatureFlags, assignSeries } = context.current
    const { streamlinedEnrollmentFlag: streamlinedFlag } = clientFeatureFlags
    if (!user?.zeltoId) return
    const labsRequirement = savedLabsRequirement || (await findStatuses()).labsRequirement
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

  return { replaceInsuranceCard, replaceHistoryCard }
}
