import { useEffect } from 'react'
import { useLatest } from './useLatest'

/**
 * Calls the callback once, `delay` milliseconds after the component was first shown or the delay changed, and with null
 * never. The timer keeps the callback with which it was started.
 */
export const useTimeout = (callback: () => void, delay: number | null) => {
  const latest = useLatest(callback)
  useEffect(() => {
    if (delay === null) return
    const timer = setTimeout(latest.current, delay)
    return () => clearTimeout(timer)
  }, [latest, delay])
}
