import type { SecureStorage } from './types'

/** A browser has no place that only its owner can read. */
export const secureStorage: SecureStorage = {
  isAvailable: async () => false,
  getItem: async () => null,
  setItem: async () => {
    throw new Error('A browser has no secure storage')
  },
  removeItem: async () => {},
}
