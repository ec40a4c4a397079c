import { isDeepEqual } from '@zelto/utils/values'
import { useState } from 'react'

/** Returns the previous object as long as the new one has the same content, so that effects and memos don't run again. */
export const useStableValue = <Value>(value: Value) => {
  const [stableValue, setStableValue] = useState(value)
  if (isDeepEqual(stableValue, value)) return stableValue
  setStableValue(value)
  return value
}
