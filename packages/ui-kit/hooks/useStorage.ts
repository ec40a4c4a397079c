import { storage } from '@zelto/platform/storage'
import { useMemo } from 'react'

/** A text that is stored on the device under a key. It stays until the app is deleted. */
export const useStorage = (key: string) =>
  useMemo(
    () => ({
      getItem: () => storage.getItem(key),
      setItem: (text: string) => storage.setItem(key, text),
      removeItem: () => storage.removeItem(key),
    }),
    [key],
  )
