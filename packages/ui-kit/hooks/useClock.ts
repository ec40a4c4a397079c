import { onAppStateChange } from '@zelto/platform/appState'
import { useSyncExternalStore } from 'react'

/** All time zones differ from UTC by whole quarters of an hour, so each hour and each day begins with a new quarter. */
const QUARTER_MS = 15 * 60 * 1000

/** Calls the listener at the beginning of each quarter of an hour, and whenever the app comes back to the foreground. */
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
  // Timers don't run while the phone sleeps, and the person may have travelled to another time zone meanwhile.
  const stopWatching = onAppStateChange(look)
  return () => {
    stopWatching()
    clearTimeout(timer)
  }
}

/** Reads a value from the current time, such as the hour. The component is drawn again when the value changes. */
export const useClock = <Value extends string | number>(read: () => Value) =>
  useSyncExternalStore(onQuarter, read)
