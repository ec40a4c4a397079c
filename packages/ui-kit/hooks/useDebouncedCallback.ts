import { debounce } from '@zelto/utils/debounce'
import { useMemo } from 'react'
import { useLatest } from './useLatest'

export interface CallTimes {
  leading?: boolean
  trailing?: boolean
}

/** Calls the latest callback once for a burst of calls: see `debounce`. */
export const useDebouncedCallback = <Args extends unknown[]>(
  callback: (...args: Args) => void,
  wait: number,
  { leading, trailing }: CallTimes = {},
) => {
  const latest = useLatest(callback)
  return useMemo(
    () => debounce((...args: Args) => latest.current(...args), wait, { leading, trailing }),
    [latest, wait, leading, trailing],
  )
}
