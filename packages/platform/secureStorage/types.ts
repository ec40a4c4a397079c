import type { KeyValueStorage } from '../storage/types'

/** Stores short texts that can only be read while the device is unlocked. */
export interface SecureStorage extends KeyValueStorage {
  isAvailable: () => Promise<boolean>
  /** Like `setItem`, but no other device gets the text when a backup of this one is restored there. */
  setItemForThisDevice: (key: string, value: string) => Promise<void>
}
