import { useMemo } from 'react'
import { useLatest } from './useLatest'
import { useStorage } from './useStorage'

/**
 * `callOnce` calls `callback` only the first time on this device, even after a restart of the app. Later it calls
 * `callLater`. All components with the same key count together, and `reset` begins anew.
 */
export const useCallOnce = (key: string, callback: () => void, callLater?: () => void) => {
  const { getItem, setItem, removeItem } = useStorage(key)
  const latest = useLatest({ callback, callLater })
  return useMemo(
    () => ({
      callOnce: async () => {
        if ((await getItem()) === 'true') return latest.current.callLater?.()
        latest.current.callback()
        await setItem('true')
      },
      reset: removeItem,
    }),
    [getItem, setItem, removeItem, latest],
  )
}
