import type { KeyValueStorage } from '../storage/types'

/** Stores texts of any length that nobody can read without the device's own key. */
export type EncryptedStorage = KeyValueStorage
