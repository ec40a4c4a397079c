import { captureException } from '@zelto/platform/crashReporter'
import { useLatest } from '@zelto/ui-kit/hooks/useLatest'
import { noop } from '@zelto/utils/noop'
import { useContext, useRef } from 'react'
import {
  BASICS_OF_BLOOD_GUCOSE_SERIES,
  getContentId,
  getFinalEnrollmentActions,
  INSURANCE_ACTION,
} from '../contexts/enrollmentActions'
import { STREAMLINED_ACCELERATED_VARIANT } from '../contexts/featureFlags'
import { RoviviHistoryContext } from '../contexts/RoviviHistoryContext'
import { useLatestStatuses } from '../contexts/useLatestStatuses'

/**
 * Gives a function that completes the action for the insurance and assigns those that follow it, once. It resolves when
 * the completion is on its way, and never rejects.
 */
export const useInsuranceAction = (env: string | undefined) => {
  // More may be known by the time at which the insurance is saved.
  const latest = useLatest(useContext(RoviviHistoryContext))
  const loadLatest = useLatestStatuses()
  const completion = useRef<Promise<void>>(undefined)

  const complete = async (zeltoId: string) => {
    const { opsTasks, clientFeatureFlags, ...actions } = latest.current
    const flag = clientFeatureFlags.streamlinedEnrollmentFlag
    const completed = actions.retrieveAndCompleteActions(zeltoId, {
      actionContentId: getContentId(env, INSURANCE_ACTION),
    })
    // Another device may have completed the health history. Only this one assigns what follows both.
    const { tasks, labsRequirement = latest.current.labsRequirement } = (await loadLatest().catch(noop)) ?? {}
    const { isComplete } = tasks?.roviviHistory ?? latest.current.roviviHistory ?? {}
    void actions.assignActions(
      zeltoId,
      getFinalEnrollmentActions(true, !!isComplete, opsTasks, labsRequirement, flag),
    )
    if (flag === STREAMLINED_ACCELERATED_VARIANT)
      actions.assignSeries(zeltoId, [BASICS_OF_BLOOD_GUCOSE_SERIES]).catch(captureException)
    await completed
  }

  return async () => {
    const zeltoId = latest.current.user?.zeltoId
    if (zeltoId) await (completion.current ??= complete(zeltoId))
  }
}
