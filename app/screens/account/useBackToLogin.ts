import { useCallback, useEffect, useRef } from 'react'
import { navigateBackLoggedOutStack } from '../../navigation/loggedOutStack'

/**
 * Returns a function that goes back to Login. It does nothing after the person has left the screen that uses this hook: it
 * would close the next screen instead.
 */
export const useBackToLogin = () => {
  const isMounted = useRef(false)
  useEffect(() => {
    isMounted.current = true
    return () => {
      isMounted.current = false
    }
  }, [])
  return useCallback(() => {
    if (isMounted.current) void navigateBackLoggedOutStack()
  }, [])
}
