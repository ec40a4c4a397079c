import { useIsUsable } from '@zelto/platform/navigation'
import { useEffect } from 'react'
import { FULL_LOADING_ENROLLMENT_DATA_ROOT } from '../navigation/layouts'
import { setRootWithPropsAndUpdateNavigationService } from '../navigation/setRoot'
import { isHeldBack } from '../screens/enrollment/isHeldBack'
import { useSelector } from '../store/hooks'
import { selectEnrollmentData } from '../store/slices/enrollment'

/** Leads applicants who can't go on any more out of the tabs, to the page that the login would show. */
export const HeldBackController = () => {
  const isOver = isHeldBack(useSelector(selectEnrollmentData))
  // Nobody is led away from another page.
  const isTodayOnTop = useIsUsable()
  useEffect(() => {
    if (isOver && isTodayOnTop)
      void setRootWithPropsAndUpdateNavigationService(FULL_LOADING_ENROLLMENT_DATA_ROOT)
  }, [isOver, isTodayOnTop])
  return null
}
