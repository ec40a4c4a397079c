import { type debounce } from '@zelto/utils/debounce'
import { useMemo } from 'react'
import { useLatest } from './useLatest'

export interface CallTimes {
  leading?: boolean
  trailing?: boolean
}

/**
 * A debounced or throttled function: `limit` is `debounce` or `throttle`. It calls the callback of the latest render, and
 * stays the same function, so that rendering doesn't interrupt a burst of calls.
 */
export const useLimitedCallback = <Args extends unknown[]>(
  limit: typeof debounce,
  callback: (...args: Args) => void,
  wait: number,
  { leading, trailing }: CallTimes = {},
) => {
  const latest = useLatest(callback)
  return useMemo(
    () => limit((...args: Args) => latest.current(...args), wait, { leading, trailing }),
    [limit, latest, wait, leading, trailing],
  )
}
