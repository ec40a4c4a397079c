import { useCallback, useEffect, useRef } from 'react'

/** A function that gives a signal, which is aborted when the component goes away. */
export const useAbortController = () => {
  const controller = useRef<AbortController>(undefined)
  const getSignal = useCallback(() => (controller.current ??= new AbortController()).signal, [])
  useEffect(
    () => () => {
      controller.current?.abort()
    },
    [],
  )
  return getSignal
}
