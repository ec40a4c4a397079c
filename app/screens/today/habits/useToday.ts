import { onAppStateChange } from '@zelto/platform/appState'
import { addDays, startOfDay } from '@zelto/utils/days'
import { useSyncExternalStore } from 'react'

const onNewDay = (listener: () => void) => {
  let timer: ReturnType<typeof setTimeout>
  const wait = () => {
    clearTimeout(timer)
    timer = setTimeout(look, +startOfDay(addDays(Date.now(), 1)) - Date.now())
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

/** The time at which today began. It changes at midnight, also while nothing else does, and with the time zone. */
export const useToday = () => useSyncExternalStore(onNewDay, () => +startOfDay(Date.now()))
