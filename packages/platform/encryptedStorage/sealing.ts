import { aesDecryptAsync, AESEncryptionKey, aesEncryptAsync, AESSealedData } from 'expo-crypto'
import { secureStorage } from '../secureStorage'

// The secure storage is made for short texts. So it holds only the key, and everything else is encrypted with it.

const KEY_ENTRY = 'encryptedStorageKey'

const readOrMakeKey = async () => {
  const stored = await secureStorage.getItem(KEY_ENTRY)
  if (stored) return AESEncryptionKey.import(stored, 'base64')
  const key = await AESEncryptionKey.generate()
  await secureStorage.setItem(KEY_ENTRY, await key.encoded('base64'))
  return key
}

let key: ReturnType<typeof readOrMakeKey> | undefined

/** Calls share one promise, since two first calls at once would make two keys. */
const encryptionKey = async () => {
  key ??= readOrMakeKey()
  try {
    return await key
  } catch (error) {
    key = undefined
    throw error
  }
}

export const seal = async (bytes: Uint8Array) => aesEncryptAsync(bytes, await encryptionKey())

/** Android takes nothing but bytes. Up to Android 8.1 it gives back more than there were, with zeros at the end. */
export const unseal = async (sealed: Uint8Array) => {
  const data = AESSealedData.fromCombined(sealed)
  const bytes = await aesDecryptAsync(data, await encryptionKey())
  return bytes.slice(0, data.combinedSize - data.ivSize - data.tagSize)
}
