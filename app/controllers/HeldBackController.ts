import { useIsUsable } from '@zelto/platform/navigation'
import { useEffect } from 'react'
import { FULL_LOADING_ENROLLMENT_DATA_ROOT } from '../navigation/layouts'
import { setRootWithPropsAndUpdateNavigationService } from '../navigation/setRoot'
import { isHeldBack } from '../screens/enrollment/isHeldBack'
import { useSelector } from '../store/hooks'
import { selectEnrollmentData } from '../store/slices/enrollment'

/**
 * Applicants can be stopped while they use the app, for example by the waitlist. They are then led to the screen that explains it, which
 * is also what they see after a login.
 */
export const HeldBackController = () => {
  const isOver = isHeldBack(useSelector(selectEnrollmentData))
  // Whoever is on another page can finish what they do there.
  const isTodayOnTop = useIsUsable()
  useEffect(() => {
    if (isOver && isTodayOnTop)
      void setRootWithPropsAndUpdateNavigationService(FULL_LOADING_ENROLLMENT_DATA_ROOT)
  }, [isOver, isTodayOnTop])
  return null
}
