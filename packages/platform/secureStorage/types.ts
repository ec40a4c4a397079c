import type { KeyValueStorage } from '../storage/types'

/** Stores short texts that can only be read while the device is unlocked. */
export interface SecureStorage extends KeyValueStorage {
  isAvailable: () => Promise<boolean>
}
