import { useCallback, useEffect, useRef } from 'react'
import { navigateBackLoggedOutStack } from '../../navigation/loggedOutStack'

/** Goes back to Login, unless the person has already left this screen: then another one may be on show. */
export const useBackToLogin = () => {
  const isOpen = useRef(false)
  useEffect(() => {
    isOpen.current = true
    return () => {
      isOpen.current = false
    }
  }, [])
  return useCallback(() => {
    if (isOpen.current) void navigateBackLoggedOutStack()
  }, [])
}
