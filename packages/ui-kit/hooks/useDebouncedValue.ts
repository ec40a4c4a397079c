import { useState } from 'react'
import { type CallTimes, useDebouncedCallback } from './useDebouncedCallback'

/** A state that changes once for a burst of changes. */
export const useDebouncedValue = <T>(initial: T, wait: number, options?: CallTimes) => {
  const [value, setValue] = useState(initial)
  return [value, useDebouncedCallback(setValue, wait, options)] as const
}
