import { type SetStateAction, useCallback, useState } from 'react'
import { useIsUnmounted } from './useIsUnmounted'

/** A state that can no longer be set once the component has disappeared, for example by a late response. */
export const useAsyncSafeState = <T>(initial: T | (() => T)) => {
  const [value, setValue] = useState(initial)
  const isUnmounted = useIsUnmounted()
  const setSafely = useCallback(
    (next: SetStateAction<T>) => {
      if (!isUnmounted()) setValue(next)
    },
    [isUnmounted],
  )
  return [value, setSafely] as const
}
