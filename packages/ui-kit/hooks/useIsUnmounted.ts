import { useCallback, useEffect, useRef } from 'react'

/** Returns a function that tells whether the component has disappeared. */
export const useIsUnmounted = () => {
  const isUnmounted = useRef(false)
  useEffect(() => {
    isUnmounted.current = false
    return () => {
      isUnmounted.current = true
    }
  }, [])
  return useCallback(() => isUnmounted.current, [])
}
