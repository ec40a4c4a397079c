import { captureException } from '@zelto/platform/crashReporter'
import { useIsUnmounted } from '@zelto/ui-kit/hooks/useIsUnmounted'
import { useLoad } from '@zelto/ui-kit/hooks/useLoad'
import { useContext, useEffect, useEffectEvent } from 'react'
import { ROVIVI_INFO_ACTION } from '../contexts/enrollmentActions'
import { StepStatus } from '../contexts/enrollmentSteps'
import { RoviviHistoryContext } from '../contexts/RoviviHistoryContext'
import { useHistoryCard } from '../contexts/useHistoryCard'

interface Options {
  /** Whether there was something to fill in. A history that is complete already has no form. */
  hasFormOpened: boolean
  /** Closes the form. */
  onHistoryComplete: () => void
  /** The back end's environment, such as "PRODUCTION". */
  env?: string
}

/**
 * Calls `onHistoryComplete` once the context says that the whole health history is complete. That may be so already when the
 * form opens. The feature flags are loaded first, because they decide which page is next.
 */
export const useCompletedHistory = ({ hasFormOpened, onHistoryComplete, env }: Options) => {
  const { steps, user, hasAction, retrieveFeatureFlags } = useContext(RoviviHistoryContext)
  const replaceHistoryCard = useHistoryCard(env)
  const isComplete = steps.roviviHistory === StepStatus.COMPLETE
  const { isLoading: areFlagsLoading } = useLoad(retrieveFeatureFlags)

  /**
   * Replaces the card on Today from which the form was opened. `RoviviProfile` does so after the last save. If the app was closed
   * or offline at that moment, the card is still there, and opens a form in which nothing is left to do.
   */
  const replaceLeftoverCard = async () => {
    const zeltoId = user?.zeltoId
    if (zeltoId && (await hasAction(zeltoId, ROVIVI_INFO_ACTION))) await replaceHistoryCard()
  }

  const isUnmounted = useIsUnmounted()
  const closeForm = useEffectEvent(async () => {
    if (!hasFormOpened) await replaceLeftoverCard().catch(captureException)
    // If the person has gone back meanwhile, this would close what they have opened since.
    if (!isUnmounted()) onHistoryComplete()
  })
  useEffect(() => {
    if (isComplete && !areFlagsLoading) void closeForm()
  }, [isComplete, areFlagsLoading])
}
