import { throttle } from '@zelto/utils/throttle'
import { type CallTimes, useLimitedCallback } from './useLimitedCallback'

/** A function that calls the latest callback at most once in `wait` milliseconds: see `throttle`. */
export const useThrottledCallback = <Args extends unknown[]>(
  callback: (...args: Args) => void,
  wait: number,
  options?: CallTimes,
) => useLimitedCallback(throttle, callback, wait, options)
