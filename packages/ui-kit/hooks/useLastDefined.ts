import { useState } from 'react'

/**
 * Returns the given value, or the last one that was defined. So data stay visible while `useLoad` loads others, for which it
 * drops them.
 *
 * Pass a value that is the same one at each render, such as the `data` of `useLoad`: React stops a component with an error if
 * it makes a new object each time.
 */
export const useLastDefined = <Value>(value: Value | undefined) => {
  const [lastValue, setLastValue] = useState(value)
  if (value !== undefined && value !== lastValue) setLastValue(() => value)
  return value ?? lastValue
}
