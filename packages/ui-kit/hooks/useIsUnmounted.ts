import { useCallback, useEffect, useRef } from 'react'

/** A function that tells whether the component has gone away. */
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
