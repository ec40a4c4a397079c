import { captureException } from '@zelto/platform/crashReporter'
import { useLoad } from '@zelto/ui-kit/hooks/useLoad'
import { useContext, useEffect, useEffectEvent, useState } from 'react'
import { ROVIVI_INFO_ACTION } from '../contexts/enrollmentActions'
import { StepStatus } from '../contexts/enrollmentSteps'
import { RoviviHistoryContext } from '../contexts/RoviviHistoryContext'
import { useStepEnds } from '../contexts/useStepEnds'

/** Leaves a flow of the health history once that is complete. Where it leads to depends on the flags, which it loads. */
export const useHistoryEnd = (leave: () => void, env?: string) => {
  const { steps, user, hasAction, retrieveFeatureFlags } = useContext(RoviviHistoryContext)
  const { endHistory } = useStepEnds(env)
  const isComplete = steps.roviviHistory === StepStatus.COMPLETE
  const [wasComplete] = useState(isComplete)
  const { isLoading } = useLoad(retrieveFeatureFlags)

  // If its card is still there, the answer to the last page was lost, and with it what follows. Else all that may be done.
  const makeUp = async () => {
    if (user?.zeltoId && (await hasAction(user.zeltoId, ROVIVI_INFO_ACTION))) await endHistory({})
  }
  const end = useEffectEvent(async () => {
    if (wasComplete) await makeUp().catch(captureException)
    leave()
  })
  useEffect(() => {
    if (isComplete && !isLoading) void end()
  }, [isComplete, isLoading])
}
