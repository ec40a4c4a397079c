import { onAppStateChange } from '@zelto/platform/appState'
import { useSyncExternalStore } from 'react'

/** In every time zone, each day and each hour begins with one of these. */
const QUARTER_MS = 15 * 60 * 1000

const onQuarter = (listener: () => void) => {
  let timer: ReturnType<typeof setTimeout>
  const wait = () => {
    clearTimeout(timer)
    timer = setTimeout(look, QUARTER_MS - (Date.now() % QUARTER_MS))
  }
  const look = () => {
    listener()
    wait()
  }
  wait()
  // Timers stand still while the phone sleeps, and the time zone may have changed meanwhile.
  const stopWatching = onAppStateChange(look)
  return () => {
    stopWatching()
    clearTimeout(timer)
  }
}

/** What is read from the person's clock, such as the hour. It stays right while nothing else changes. */
export const useClock = <Value extends string | number>(read: () => Value) =>
  useSyncExternalStore(onQuarter, read)
