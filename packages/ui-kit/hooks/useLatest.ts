import { useEffect, useRef } from 'react'

/** Holds the value of the latest render, for what is called later. */
export const useLatest = <T>(value: T) => {
  const latest = useRef(value)
  useEffect(() => {
    latest.current = value
  })
  return latest
}
