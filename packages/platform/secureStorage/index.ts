import * as SecureStore from 'expo-secure-store'
import type { SecureStorage } from './types'

const SECURE_STORE_OPTIONS = { keychainAccessible: SecureStore.WHEN_UNLOCKED }

export const secureStorage: SecureStorage = {
  isAvailable: SecureStore.isAvailableAsync,
  getItem: key => SecureStore.getItemAsync(key),
  setItem: (key, value) => SecureStore.setItemAsync(key, value, SECURE_STORE_OPTIONS),
  removeItem: key => SecureStore.deleteItemAsync(key),
}
