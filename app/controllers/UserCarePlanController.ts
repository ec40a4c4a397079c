import { captureMessage } from '@zelto/platform/crashReporter'
import { dismissModal, onHardwareBack, showModal } from '@zelto/platform/navigation'
import { useEffect } from 'react'
import { getUserProfile } from '../actions/profile/getUserProfile'
import { screen } from '../navigation/rootLayout'
import { CARE_PLAN_SCREEN_ID } from '../navigation/screenIds'
import { useDispatch, useSelector } from '../store/hooks'
import { isOnPlan } from '../store/plans'
import { selectIsAppForegrounded } from '../store/slices/appState'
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
    const allowBack = onHardwareBack(() => true)
    return () => {
      allowBack()
      void dismissModal(CARE_PLAN_SCREEN_ID)
    }
  }, [hasLostPlan])

  // Nothing else that they can reach would tell of a new plan.
  const dispatch = useDispatch()
  const isForegrounded = useSelector(selectIsAppForegrounded)
  useEffect(() => {
    if (hasLostPlan && isForegrounded) void dispatch(getUserProfile(false, true))
  }, [dispatch, hasLostPlan, isForegrounded])
  return null
}
