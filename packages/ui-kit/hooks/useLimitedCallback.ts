import { type debounce } from '@zelto/utils/debounce'
import { useMemo } from 'react'
import { useLatest } from './useLatest'

export interface CallTimes {
  leading?: boolean
  trailing?: boolean
}

/** Calls the latest callback as often as `limit` lets it, which is `debounce` or `throttle`. */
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
