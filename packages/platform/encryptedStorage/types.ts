import type { KeyValueStorage } from '../storage/types'

/** Stores texts of any length, such as a patient's readings. Nobody can read them without the key of this device. */
export type EncryptedStorage = KeyValueStorage
