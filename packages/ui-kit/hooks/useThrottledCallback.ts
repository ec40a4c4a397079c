import { throttle } from '@zelto/utils/throttle'
import { useMemo } from 'react'
import { type CallTimes } from './useDebouncedCallback'
import { useLatest } from './useLatest'

/** Calls the latest callback at most once in `wait` milliseconds: see `throttle`. */
export const useThrottledCallback = <Args extends unknown[]>(
  callback: (...args: Args) => void,
  wait: number,
  { leading, trailing }: CallTimes = {},
) => {
  const latest = useLatest(callback)
  return useMemo(
    () => throttle((...args: Args) => latest.current(...args), wait, { leading, trailing }),
    [latest, wait, leading, trailing],
  )
}
