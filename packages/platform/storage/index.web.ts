import type { KeyValueStorage } from './types'

// If the browser blocks site data, reading `localStorage` throws. The functions are async, so they reject instead.
export const storage: KeyValueStorage = {
  getItem: async key => localStorage.getItem(key),
  setItem: async (key, value) => localStorage.setItem(key, value),
  removeItem: async key => localStorage.removeItem(key),
}
