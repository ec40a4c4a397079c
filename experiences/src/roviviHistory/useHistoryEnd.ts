import { captureException } from '@zelto/platform/crashReporter'
import { useLoad } from '@zelto/ui-kit/hooks/useLoad'
import { useContext, useEffect, useEffectEvent, useState } from 'react'
import { StepStatus } from '../contexts/enrollmentSteps'
import { RoviviHistoryContext } from '../contexts/RoviviHistoryContext'
import { useFollowingActions } from './useFollowingActions'

/** Leaves a flow of the health history once that is complete. Where it leads to depends on the flags, which it loads. */
export const useHistoryEnd = (leave: () => void, env?: string) => {
  const { steps, retrieveFeatureFlags } = useContext(RoviviHistoryContext)
  const follow = useFollowingActions(env)
  const isComplete = steps.roviviHistory === StepStatus.COMPLETE
  const [wasComplete] = useState(isComplete)
  const { isLoading } = useLoad(retrieveFeatureFlags)

  const end = useEffectEvent(async () => {
    // It was opened although all is done: the answer to the last page was lost, and with it what follows.
    if (wasComplete) await follow({}).catch(captureException)
    leave()
  })
  useEffect(() => {
    if (isComplete && !isLoading) void end()
  }, [isComplete, isLoading])
}
