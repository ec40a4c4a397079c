import { useEffect } from 'react'
import { useLatest } from './useLatest'

/** Calls the latest callback every `delay` milliseconds, and with null never. */
export const useInterval = (callback: () => void, delay: number | null) => {
  const latest = useLatest(callback)
  useEffect(() => {
    if (delay === null) return
    const timer = setInterval(() => latest.current(), delay)
    return () => clearInterval(timer)
  }, [latest, delay])
}
