import { useEffect, useState } from 'react'

const MOMENT_MS = 250

/** Whether the value has changed within the last quarter of a second. False when the component mounts. */
export const useHasJustChanged = (value: unknown) => {
  const [settledValue, setSettledValue] = useState(value)
  const hasJustChanged = value !== settledValue
  useEffect(() => {
    if (!hasJustChanged) return undefined
    const timer = setTimeout(() => setSettledValue(value), MOMENT_MS)
    return () => clearTimeout(timer)
  }, [hasJustChanged, value])
  return hasJustChanged
}
