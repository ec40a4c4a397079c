import { useState } from 'react'
import { type CallTimes } from './useLimitedCallback'
import { useThrottledCallback } from './useThrottledCallback'

/** A state that changes at most once in `wait` milliseconds. */
export const useThrottledValue = <T>(initial: T, wait: number, options?: CallTimes) => {
  const [value, setValue] = useState(initial)
  return [value, useThrottledCallback(setValue, wait, options)] as const
}
