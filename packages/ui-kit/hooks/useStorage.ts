import { storage } from '@zelto/platform/storage'
import { useMemo } from 'react'

/** One text that the device keeps until the app is removed. */
export const useStorage = (key: string) =>
  useMemo(
    () => ({
      getItem: () => storage.getItem(key),
      setItem: (text: string) => storage.setItem(key, text),
      removeItem: () => storage.removeItem(key),
    }),
    [key],
  )
