import * as SecureStore from 'expo-secure-store'
import type { SecureStorage } from './types'

// Only iPhones use these options. On Android no other device can decrypt what was stored on this one.
const IN_BACKUPS = { keychainAccessible: SecureStore.WHEN_UNLOCKED }
const ONLY_HERE = { keychainAccessible: SecureStore.WHEN_UNLOCKED_THIS_DEVICE_ONLY }

export const secureStorage: SecureStorage = {
  isAvailable: SecureStore.isAvailableAsync,
  getItem: key => SecureStore.getItemAsync(key),
  setItem: (key, value) => SecureStore.setItemAsync(key, value, IN_BACKUPS),
  setItemForThisDevice: (key, value) => SecureStore.setItemAsync(key, value, ONLY_HERE),
  removeItem: key => SecureStore.deleteItemAsync(key),
}
