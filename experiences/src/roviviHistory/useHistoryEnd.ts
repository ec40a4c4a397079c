import { captureException } from '@zelto/platform/crashReporter'
import { useLoad } from '@zelto/ui-kit/hooks/useLoad'
import { useContext, useEffect, useEffectEvent, useState } from 'react'
import { ROVIVI_INFO_ACTION } from '../contexts/enrollmentActions'
import { StepStatus } from '../contexts/enrollmentSteps'
import { RoviviHistoryContext } from '../contexts/RoviviHistoryContext'
import { useStepEnds } from '../contexts/useStepEnds'

interface Options {
  /** Called once the health history is complete and the feature flags are loaded. They decide which page is next. */
  onHistoryComplete: () => void
  /** The back end's environment, such as "PRODUCTION". */
  env?: string
}

/**
 * Watches a form of the health history until the history is complete. If it is complete already when the form opens, there is
 * nothing to fill in, and `onHistoryComplete` is called at once.
 */
export const useHistoryEnd = ({ onHistoryComplete, env }: Options) => {
  const { steps, user, hasAction, retrieveFeatureFlags } = useContext(RoviviHistoryContext)
  const { endHistory } = useStepEnds(env)
  const isComplete = steps.roviviHistory === StepStatus.COMPLETE
  const [wasCompleteAtStart] = useState(isComplete)
  const { isLoading: areFlagsLoading } = useLoad(retrieveFeatureFlags)

  /**
   * The form opens from a card on Today. When its last page is saved, `RoviviProfile` calls `endHistory`, which replaces the
   * card with the next steps. If the app was closed or offline at that moment, the card is still there, and the next steps are
   * missing.
   */
  const replaceLeftoverCard = async () => {
    const zeltoId = user?.zeltoId
    if (zeltoId && (await hasAction(zeltoId, ROVIVI_INFO_ACTION))) await endHistory({})
  }

  const end = useEffectEvent(async () => {
    if (wasCompleteAtStart) await replaceLeftoverCard().catch(captureException)
    onHistoryComplete()
  })
  useEffect(() => {
    if (isComplete && !areFlagsLoading) void end()
  }, [isComplete, areFlagsLoading])
}
