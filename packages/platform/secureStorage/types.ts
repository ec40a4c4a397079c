import type { KeyValueStorage } from '../storage/types'

/** Small texts under a key, which can be read only while the device is unlocked. */
export interface SecureStorage extends KeyValueStorage {
  isAvailable: () => Promise<boolean>
}
