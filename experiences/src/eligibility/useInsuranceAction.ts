import { captureException } from '@zelto/platform/crashReporter'
import { useLatest } from '@zelto/ui-kit/hooks/useLatest'
import { noop } from '@zelto/utils/noop'
import { useContext, useRef } from 'react'
import { DTP_DEPLOYMENT_KEY } from '../contentIds'
import {
  BASICS_OF_BLOOD_GUCOSE_SERIES,
  getContentId,
  getFinalEnrollmentActions,
  INSURANCE_ACTION,
  LABS_ACTION,
  OPTIONAL_LABS_ACTION,
} from '../contexts/enrollmentActions'
import { STREAMLINED_ACCELERATED_VARIANT } from '../contexts/featureFlags'
import { replaceAction } from '../contexts/replaceAction'
import { RoviviHistoryContext } from '../contexts/RoviviHistoryContext'
import { useLatestStatuses } from '../contexts/useLatestStatuses'

/**
 * Gives a function that assigns the actions that follow the one for the insurance, and then completes that, once. It resolves
 * when that is on its way, and never rejects.
 */
export const useInsuranceAction = (env: string | undefined) => {
  // More may be known by the time at which the insurance is saved.
  const latest = useLatest(useContext(RoviviHistoryContext))
  const loadLatest = useLatestStatuses()
  const completion = useRef<Promise<void>>(undefined)

  const complete = async (zeltoId: string) => {
    const { opsTasks, clientFeatureFlags, ...actions } = latest.current
    const flag = clientFeatureFlags.streamlinedEnrollmentFlag
    // Another device may have completed the health history. Only this one assigns what follows both.
    const { tasks, labsRequirement = latest.current.labsRequirement } = (await loadLatest().catch(noop)) ?? {}
    const { isComplete, employerId } = tasks?.roviviHistory ?? latest.current.roviviHistory ?? {}
    const due = getFinalEnrollmentActions(true, !!isComplete, opsTasks, labsRequirement, flag)
    const hasEmployer = [employerId, opsTasks?.deployment?.deploymentKey].some(
      key => key && key !== DTP_DEPLOYMENT_KEY,
    )
    // Without an employer the lab work came with the health history. It may be done by now.
    const following = hasEmployer
      ? due
      : due.filter(slug => slug !== LABS_ACTION && slug !== OPTIONAL_LABS_ACTION)
    replaceAction(actions, zeltoId, getContentId(env, INSURANCE_ACTION), following).catch(error => {
      completion.current = undefined
      captureException(error)
    })
    if (flag === STREAMLINED_ACCELERATED_VARIANT)
      actions.assignSeries(zeltoId, [BASICS_OF_BLOOD_GUCOSE_SERIES]).catch(captureException)
  }

  return async () => {
    const zeltoId = latest.current.user?.zeltoId
    if (zeltoId) await (completion.current ??= complete(zeltoId))
  }
}
