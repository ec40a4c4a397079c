import type { KeyValueStorage } from './types'

// A browser that blocks site data throws already when localStorage is named: in an async function that's a rejection.
export const storage: KeyValueStorage = {
  getItem: async key => localStorage.getItem(key),
  setItem: async (key, value) => localStorage.setItem(key, value),
  removeItem: async key => localStorage.removeItem(key),
}
