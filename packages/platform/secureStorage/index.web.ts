/*
 * Finds nothing and removes nothing without an error, but both ways of storing reject, so callers
 * notice that nothing was kept.
 */
import type { SecureStorage } from './types'

const refuse = async () => {
  throw new Error('A browser has no secure storage')
}

/** Browsers have no secure storage. */
export const secureStorage: SecureStorage = {
  isAvailable: async () => false,
  getItem: async () => null,
  setItem: refuse,
  setItemForThisDevice: refuse,
  removeItem: async () => {},
}
