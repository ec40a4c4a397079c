import { addDays, startOfDay } from '@zelto/utils/days'
import { useSyncExternalStore } from 'react'

const onMidnight = (listener: () => void) => {
  let timer: ReturnType<typeof setTimeout>
  const wait = () => {
    const midnight = startOfDay(addDays(Date.now(), 1))
    timer = setTimeout(() => {
      listener()
      wait()
    }, +midnight - Date.now())
  }
  wait()
  return () => clearTimeout(timer)
}

/** The time at which today began. It changes at midnight, also while nothing else does. */
export const useToday = () => useSyncExternalStore(onMidnight, () => +startOfDay(Date.now()))
