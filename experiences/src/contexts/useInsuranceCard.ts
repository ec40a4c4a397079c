import { captureException } from '@zelto/platform/crashReporter'
import { useLatest } from '@zelto/ui-kit/hooks/useLatest'
import { useContext, useRef } from 'react'
import {
  BASICS_OF_BLOOD_GUCOSE_SERIES as BASICS_OF_BLOOD_GLUCOSE_SERIES,
  INSURANCE_ACTION,
} from './enrollmentActions'
import { STREAMLINED_ACCELERATED_VARIANT } from './featureFlags'
import { tryToLoadStatuses } from './loadStatuses'
import { getActionsAfterInsurance } from './nextEnrollmentActions'
import { replaceStepCard } from './replaceStepCard'
import { useRequestContext } from './RequestContext'
import { RoviviHistoryContext } from './RoviviHistoryContext'

/**
 * Returns a function that replaces the card of the insurance on Today with those of the next steps. Call it after each save of
 * the insurance, and when the applicant skips it. Only the first call replaces the card. If that fails, the next call tries
 * again.
 *
 * The function resolves when the requests are on their way, and never rejects. `env` is the back end's environment, such as
 * "PRODUCTION".
 */
export const useInsuranceCard = (env: string | undefined) => {
  // A ref, because flags and records may still be loading when the function is called.
  const context = useLatest(useContext(RoviviHistoryContext))
  const { epGet } = useRequestContext()
  /** Set once the card is being replaced, and cleared if that fails. */
  const replacement = useRef<Promise<void>>(undefined)

  const startReplacement = async (zeltoId: string) => {
    // The health history may have been completed on another device since the context was loaded.
    const statuses = await tryToLoadStatuses(epGet)
    const { roviviHistory, opsTasks, labsRequirement, clientFeatureFlags, assignSeries } = context.current
    const { streamlinedEnrollmentFlag: streamlinedFlag } = clientFeatureFlags
    const nextSteps = getActionsAfterInsurance(statuses.tasks?.roviviHistory ?? roviviHistory, {
      opsTasks,
      labsRequirement: statuses.labsRequirement ?? labsRequirement,
      streamlinedFlag,
    })

    replaceStepCard(context.current, { zeltoId, env, completedStep: INSURANCE_ACTION, nextSteps }).catch(
      error => {
        replacement.current = undefined
        captureException(error)
      },
    )
    if (streamlinedFlag === STREAMLINED_ACCELERATED_VARIANT)
      assignSeries(zeltoId, [BASICS_OF_BLOOD_GLUCOSE_SERIES]).catch(captureException)
  }

  return async () => {
    const zeltoId = context.current.user?.zeltoId
    if (!zeltoId) return
    replacement.current ??= startReplacement(zeltoId)
    await replacement.current
  }
}
