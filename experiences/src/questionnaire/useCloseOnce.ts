import { useEffect, useRef } from 'react'

/**
 * Returns a function that calls `close` once, and not at all after the component was unmounted: the host would then close
 * another screen instead.
 */
export const useCloseOnce = (close: () => void) => {
  const isClosed = useRef(false)
  useEffect(() => {
    // React's strict mode mounts each component twice.
    isClosed.current = false
    return () => {
      isClosed.current = true
    }
  }, [])
  return () => {
    if (!isClosed.current) close()
    isClosed.current = true
  }
}
