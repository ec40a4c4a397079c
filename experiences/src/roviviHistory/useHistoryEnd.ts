import { captureException } from '@zelto/platform/crashReporter'
import { useLoad } from '@zelto/ui-kit/hooks/useLoad'
import { useContext, useEffect, useEffectEvent, useState } from 'react'
import { ROVIVI_INFO_ACTION } from '../contexts/enrollmentActions'
import { StepStatus } from '../contexts/enrollmentSteps'
import { RoviviHistoryContext } from '../contexts/RoviviHistoryContext'
import { useStepEnds } from '../contexts/useStepEnds'

/**
 * Calls `leave` once the health history is complete. If it was complete before the form was opened, that is at once. The feature
 * flags are loaded first, since they decide where `leave` leads.
 */
export const useHistoryEnd = (leave: () => void, env?: string) => {
  const { steps, user, hasAction, retrieveFeatureFlags } = useContext(RoviviHistoryContext)
  const { endHistory } = useStepEnds(env)
  const isComplete = steps.roviviHistory === StepStatus.COMPLETE
  const [wasComplete] = useState(isComplete)
  const { isLoading } = useLoad(retrieveFeatureFlags)

  /**
   * Today has a card for the health history. `endHistory` replaces it with the next steps. If the app was closed or offline then,
   * the card is still there, and the person has opened this form with it. So the next steps are assigned now.
   */
  const replaceLeftCard = async () => {
    const zeltoId = user?.zeltoId
    const isCardLeft = !!zeltoId && (await hasAction(zeltoId, ROVIVI_INFO_ACTION))
    if (isCardLeft) await endHistory({})
  }

  const end = useEffectEvent(async () => {
    if (wasComplete) await replaceLeftCard().catch(captureException)
    leave()
  })
  useEffect(() => {
    if (isComplete && !isLoading) void end()
  }, [isComplete, isLoading])
}
