// Encrypts data of any length. The phone's secure storage is made for short texts, so it only holds the key.

import { aesDecryptAsync, AESEncryptionKey, aesEncryptAsync, AESSealedData } from 'expo-crypto'
import { secureStorage } from '../secureStorage'

const KEY_ENTRY = 'encryptedStorageKey'

/**
 * Returns the key of this phone, which is created on first use. If the phone ever loses it, there is a new one from
 * then on, and `unseal` rejects for all older data.
 */
const readOrCreateKey = async () => {
  const storedKey = await secureStorage.getItem(KEY_ENTRY)
  if (storedKey) return AESEncryptionKey.import(storedKey, 'base64')
  const newKey = await AESEncryptionKey.generate()
  await secureStorage.setItem(KEY_ENTRY, await newKey.encoded('base64'))
  return newKey
}

/** Shared by all calls: two first calls at the same time would otherwise create two keys. */
let key: ReturnType<typeof readOrCreateKey> | undefined

const getKey = async () => {
  key ??= readOrCreateKey()
  try {
    return await key
  } catch (error) {
    // The next call tries again.
    key = undefined
    throw error
  }
}

/** Encrypts the bytes with the key of this phone. `combined()` of the result returns the bytes that `unseal` takes. */
export const seal = async (bytes: Uint8Array) => aesEncryptAsync(bytes, await getKey())

/** Decrypts what `seal` has encrypted. Rejects if that was done with another key, or if the data are damaged. */
export const unseal = async (sealed: Uint8Array) => {
  // On Android, expo-crypto only accepts bytes here, no base64 text.
  const data = AESSealedData.fromCombined(sealed)
  const bytes = await aesDecryptAsync(data, await getKey())
  // Up to Android 8.1 there are zeros behind the decrypted bytes.
  const contentLength = data.combinedSize - data.ivSize - data.tagSize
  return bytes.slice(0, contentLength)
}
