import { captureException } from '@zelto/platform/crashReporter'
import { formatResponse } from '@zelto/utils/keyCase'
import { noop } from '@zelto/utils/noop'
import { type RoviviHistoryAnswer } from '@zelto/wire/enrollment'
import { useContext } from 'react'
import {
  ABOUT_THE_ZELTO_TREATMENT_SERIES,
  getContentId,
  getFinalEnrollmentActions,
  ROVIVI_INFO_ACTION,
} from '../contexts/enrollmentActions'
import { STREAMLINED_ACCELERATED_VARIANT } from '../contexts/featureFlags'
import { replaceAction } from '../contexts/replaceAction'
import { useRequestContext } from '../contexts/RequestContext'
import { RoviviHistoryContext } from '../contexts/RoviviHistoryContext'
import { useLatestStatuses } from '../contexts/useLatestStatuses'

/**
 * For the end of the health history: assigns the actions that are due next, and then completes the one that has asked for it.
 * Resolves once that is on its way.
 */
export const useFollowingActions = (env?: string) => {
  const { epGet } = useRequestContext()
  const { user, opsTasks, clientFeatureFlags, ...actions } = useContext(RoviviHistoryContext)
  const loadLatest = useLatestStatuses()
  const flag = clientFeatureFlags.streamlinedEnrollmentFlag

  /** If nobody knows, the applicant isn't kept from the lab work. */
  const findCoverage = () =>
    epGet('/normalized-coverages').then(
      coverages => coverages?.length !== 0,
      () => true,
    )
  return async (given: object) => {
    const zeltoId = user?.zeltoId
    if (!zeltoId) return
    const answer = formatResponse<RoviviHistoryAnswer>(given)
    // It may be empty. The statuses tell it, too.
    const { labsRequirement } = answer.labsRequirement ? answer : ((await loadLatest().catch(noop)) ?? {})
    const due = getFinalEnrollmentActions(await findCoverage(), true, opsTasks, labsRequirement, flag)
    const series = flag === STREAMLINED_ACCELERATED_VARIANT ? [ABOUT_THE_ZELTO_TREATMENT_SERIES] : []
    replaceAction(actions, zeltoId, getContentId(env, ROVIVI_INFO_ACTION), due).catch(captureException)
    actions.assignSeries(zeltoId, series).catch(captureException)
  }
}
