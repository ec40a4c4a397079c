import { captureException } from '@zelto/platform/crashReporter'
import { useLatest } from '@zelto/ui-kit/hooks/useLatest'
import { useContext } from 'react'
import { hasCoverage } from '../insurance/hasCoverage'
import { ABOUT_THE_ZELTO_TREATMENT_SERIES, ROVIVI_INFO_ACTION } from './enrollmentActions'
import { STREAMLINED_ACCELERATED_VARIANT } from './featureFlags'
import { tryToLoadStatuses } from './loadStatuses'
import { getActionsAfterHistory } from './nextEnrollmentActions'
import { replaceStepCard } from './replaceStepCard'
import { useRequestContext } from './RequestContext'
import { RoviviHistoryContext } from './RoviviHistoryContext'

/**
 * Returns a function that replaces the card of the health history on Today with those of the next steps. Call it once the whole
 * history is saved. The portal's response to the last save may say whether lab work is needed: pass that as
 * `savedLabsRequirement`. Without it, the portal is asked again. If the portal can't say, lab work is needed.
 *
 * The function resolves when the requests are on their way, and never rejects. `env` is the back end's environment, such as
 * "PRODUCTION".
 */
export const useHistoryCard = (env: string | undefined) => {
  // A ref, because flags and records may still be loading when the function is called.
  const context = useLatest(useContext(RoviviHistoryContext))
  const { epGet } = useRequestContext()

  return async (savedLabsRequirement?: string) => {
    const { user, opsTasks, clientFeatureFlags, assignSeries } = context.current
    const { streamlinedEnrollmentFlag: streamlinedFlag } = clientFeatureFlags
    if (!user?.zeltoId) return
    // Not from the context, whose value is older than the saved answers.
    const labsRequirement = savedLabsRequirement || (await tryToLoadStatuses(epGet)).labsRequirement
    const nextSteps = getActionsAfterHistory(await hasCoverage(epGet), {
      opsTasks,
      labsRequirement,
      streamlinedFlag,
    })

    const { zeltoId } = user
    replaceStepCard(context.current, {
      zeltoId,
      env,
      completedStep: ROVIVI_INFO_ACTION,
      nextSteps,
    }).catch(captureException)

    const isAccelerated = streamlinedFlag === STREAMLINED_ACCELERATED_VARIANT
    const series = isAccelerated ? [ABOUT_THE_ZELTO_TREATMENT_SERIES] : []
    // Also sent without a series: Today loads its cards again after each such request.
    assignSeries(zeltoId, series).catch(captureException)
  }
}
