import { captureMessage } from '@zelto/platform/crashReporter'
import { onHardwareBack, showModal } from '@zelto/platform/navigation'
import { useEffect } from 'react'
import { screen } from '../navigation/rootLayout'
import { CARE_PLAN_SCREEN_ID } from '../navigation/screenIds'
import { useSelector } from '../store/hooks'
import { isOnPlan } from '../store/plans'
import { selectIsLoggedIn } from '../store/slices/auth'
import { selectCurrentPlanDefinitionName } from '../store/slices/user'

/** Shows the care plan to a patient who has lost it, and keeps them from going back until they have one again. */
export const UserCarePlanController = () => {
  const hasPlan = isOnPlan(useSelector(selectCurrentPlanDefinitionName))
  // A logout empties the plan, too.
  const hasLostPlan = useSelector(selectIsLoggedIn) && !hasPlan
  useEffect(() => {
    if (!hasLostPlan) return undefined
    captureMessage('User has no active care plan')
    void showModal(screen(CARE_PLAN_SCREEN_ID))
    return onHardwareBack(() => true)
  }, [hasLostPlan])
  return null
}
