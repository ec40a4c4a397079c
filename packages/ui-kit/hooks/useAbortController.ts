import { useCallback, useEffect, useRef } from 'react'

/**
 * For requests that are pointless once their component has disappeared. Returns a function that gives the `AbortSignal`
 * for them; the signal is aborted when the component disappears.
 */
export const useAbortController = () => {
  const controller = useRef(new AbortController())
  useEffect(() => {
    // In development React's strict mode runs this effect, its cleanup, and the effect again. The cleanup has aborted the
    // signal then.
    if (controller.current.signal.aborted) controller.current = new AbortController()
    return () => controller.current.abort()
  }, [])
  return useCallback(() => controller.current.signal, [])
}
