import { useEffect, useRef } from 'react'

/** A ref with the value of the latest render, for timers and listeners that read it later. */
export const useLatest = <T>(value: T) => {
  const latest = useRef(value)
  useEffect(() => {
    latest.current = value
  })
  return latest
}
