import { useCallback, useEffect, useRef } from 'react'

/** A function that gives a signal, which is aborted when the component goes away. */
export const useAbortController = () => {
  const controller = useRef(new AbortController())
  useEffect(() => {
    // In development React removes and shows each new component once.
    if (controller.current.signal.aborted) controller.current = new AbortController()
    return () => controller.current.abort()
  }, [])
  return useCallback(() => controller.current.signal, [])
}
