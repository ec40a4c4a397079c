import { useState } from 'react'
import { useDebouncedCallback } from './useDebouncedCallback'
import { type CallTimes } from './useLimitedCallback'

/** A state that changes once for a burst of changes. */
export const useDebouncedValue = <T>(initial: T, wait: number, options?: CallTimes) => {
  const [value, setValue] = useState(initial)
  return [value, useDebouncedCallback(setValue, wait, options)] as const
}
