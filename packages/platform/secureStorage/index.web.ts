import type { SecureStorage } from './types'

/** Browsers have no secure storage. */
export const secureStorage: SecureStorage = {
  isAvailable: async () => false,
  getItem: async () => null,
  setItem: async () => {
    throw new Error('A browser has no secure storage')
  },
  removeItem: async () => {},
}
