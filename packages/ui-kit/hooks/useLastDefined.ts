import { useState } from 'react'

/**
 * Returns the given value or, while that is undefined, the last one that was defined. `useLoad` drops its data when it loads
 * something else. With this hook they stay visible meanwhile.
 *
 * Don't pass an object that is created during rendering. Each new one makes React render again, until it stops with an error.
 */
export const useLastDefined = <Value>(value: Value | undefined) => {
  const [lastValue, setLastValue] = useState(value)
  if (value !== undefined && value !== lastValue) setLastValue(() => value)
  return value === undefined ? lastValue : value
}
