import { useIsUsable } from '@zelto/platform/navigation'
import { useEffect } from 'react'
import { FULL_LOADING_ENROLLMENT_DATA_ROOT } from '../navigation/layouts'
import { setRootWithPropsAndUpdateNavigationService } from '../navigation/setRoot'
import { isBlockedFromTabs } from '../screens/enrollment/isBlockedFromTabs'
import { useSelector } from '../store/hooks'
import { selectEnrollmentData } from '../store/slices/enrollment'

/**
 * For applicants whose application stops while they use the app, for example because they are put on the waitlist. Leads them to
 * the page that explains it, which they would also see after a login.
 */
export const HeldBackController = () => {
  const isOver = isBlockedFromTabs(useSelector(selectEnrollmentData))
  // Whoever is on another page can finish what they do there.
  const isTodayOnTop = useIsUsable()
  useEffect(() => {
    if (isOver && isTodayOnTop)
      void setRootWithPropsAndUpdateNavigationService(FULL_LOADING_ENROLLMENT_DATA_ROOT)
  }, [isOver, isTodayOnTop])
  return null
}
