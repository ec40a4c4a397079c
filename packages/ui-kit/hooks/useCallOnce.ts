import { useMemo } from 'react'
import { useLatest } from './useLatest'
import { useStorage } from './useStorage'

/** Calls something only once on a device, whichever components use the key. Later calls get `callLater`. */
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
