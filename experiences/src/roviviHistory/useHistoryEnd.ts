import { captureException } from '@zelto/platform/crashReporter'
import { useLoad } from '@zelto/ui-kit/hooks/useLoad'
import { useContext, useEffect, useEffectEvent, useState } from 'react'
import { ROVIVI_INFO_ACTION } from '../contexts/enrollmentActions'
import { StepStatus } from '../contexts/enrollmentSteps'
import { RoviviHistoryContext } from '../contexts/RoviviHistoryContext'
import { useStepEnds } from '../contexts/useStepEnds'

/**
 * Calls `leave` once the health history is complete, also if it was so before the flow was opened. Loads the feature flags
 * first, since they decide where `leave` leads.
 */
export const useHistoryEnd = (leave: () => void, env?: string) => {
  const { steps, user, hasAction, retrieveFeatureFlags } = useContext(RoviviHistoryContext)
  const { endHistory } = useStepEnds(env)
  const isComplete = steps.roviviHistory === StepStatus.COMPLETE
  const [wasComplete] = useState(isComplete)
  const { isLoading } = useLoad(retrieveFeatureFlags)

  /**
   * The card of a complete history is gone from Today, unless the app was closed, or offline, before the next steps were
   * assigned. Then they are assigned now.
   */
  const repairEnd = async () => {
    if (user?.zeltoId && (await hasAction(user.zeltoId, ROVIVI_INFO_ACTION))) await endHistory({})
  }

  const end = useEffectEvent(async () => {
    if (wasComplete) await repairEnd().catch(captureException)
    leave()
  })
  useEffect(() => {
    if (isComplete && !isLoading) void end()
  }, [isComplete, isLoading])
}
