import { useEffect } from 'react'
import { FULL_LOGGED_OUT_ROOT } from '../navigation/layouts'
import { setRootWithPropsAndUpdateNavigationService } from '../navigation/setRoot'
import { useSelector } from '../store/hooks'
import { selectIsLoggedIn } from '../store/slices/auth'

/** Leads back to Login as soon as nobody is logged in any more. */
export const LoggedOutController = () => {
  const isLoggedIn = useSelector(selectIsLoggedIn)
  useEffect(() => {
    if (!isLoggedIn) void setRootWithPropsAndUpdateNavigationService(FULL_LOGGED_OUT_ROOT)
  }, [isLoggedIn])
  return null
}
