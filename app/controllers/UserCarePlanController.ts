import { captureMessage } from '@zelto/platform/crashReporter'
import { dismissModal, onHardwareBack, showModal } from '@zelto/platform/navigation'
import { useEffect } from 'react'
import { getUserProfile } from '../actions/profile/getUserProfile'
import { whenNoWindowIsOpen } from '../navigation/openWindows'
import { screen } from '../navigation/rootLayout'
import { CARE_PLAN_SCREEN_ID } from '../navigation/screenIds'
import { useDispatch, useSelector } from '../store/hooks'
import { isOnPlan } from '../store/plans'
import { selectIsAppForegrounded } from '../store/slices/appState'
import { selectIsLoggedIn } from '../store/slices/auth'
import { selectCurrentPlanDefinitionName } from '../store/slices/user'

/**
 * Patients whose care plan has ended can't use the app. They see the screen for the care plan in a modal, which closes only when
 * they get a new plan or log out. It waits until no other window is open.
 *
 * Only to be used beside Today, which opens only for patients with a plan: so a missing plan has ended. On another screen the plan
 * may not be loaded yet.
 */
export const UserCarePlanController = () => {
  const hasPlan = isOnPlan(useSelector(selectCurrentPlanDefinitionName))
  // A logout removes the plan from the store, too.
  const hasLostPlan = useSelector(selectIsLoggedIn) && !hasPlan
  useEffect(() => {
    if (!hasLostPlan) return undefined
    captureMessage('User has no active care plan')
    let close = () => {}
    const open = () => {
      void showModal(screen(CARE_PLAN_SCREEN_ID))
      // `true` says that the press was handled, so Android's back button doesn't close the modal.
      const unblockBackButton = onHardwareBack(() => true)
      close = () => {
        unblockBackButton()
        void dismissModal(CARE_PLAN_SCREEN_ID)
      }
    }
    let isStillLost = true
    // The modal can't be closed, so it must not cover what to do about low glucose.
    whenNoWindowIsOpen(() => {
      if (isStillLost) open()
    })
    return () => {
      isStillLost = false
      close()
    }
  }, [hasLostPlan])

  // The new plan comes with the profile. The modal covers everything else that would load it, so each return to the app does.
  const dispatch = useDispatch()
  const isForegrounded = useSelector(selectIsAppForegrounded)
  useEffect(() => {
    if (hasLostPlan && isForegrounded)
      void dispatch(getUserProfile(/* showAlert */ false, /* resetCache */ true))
  }, [dispatch, hasLostPlan, isForegrounded])
  return null
}
