import { debounce } from '@zelto/utils/debounce'
import { type CallTimes, useLimitedCallback } from './useLimitedCallback'

/** A function that calls the latest callback once for a burst of calls: see `debounce`. */
export const useDebouncedCallback = <Args extends unknown[]>(
  callback: (...args: Args) => void,
  wait: number,
  options?: CallTimes,
) => useLimitedCallback(debounce, callback, wait, options)
