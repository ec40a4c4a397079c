import type { KeyValueStorage } from '../storage/types'

/** Stores short texts that can only be read while the device is unlocked. */
export interface SecureStorage extends KeyValueStorage {
  isAvailable: () => Promise<boolean>
  /**
   * Like `setItem`, but no other device gets the text when a backup of this one is restored there. An item that was stored with
   * `setItem` has to be removed first: iPhones only change its text (SecureStoreModule.swift in expo-secure-store).
   */
  setItemForThisDevice: (key: string, value: string) => Promise<void>
}
