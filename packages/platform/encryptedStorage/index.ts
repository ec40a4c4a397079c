import { aesDecryptAsync, AESEncryptionKey, aesEncryptAsync, AESSealedData } from 'expo-crypto'
import { secureStorage } from '../secureStorage'
import { storage } from '../storage'
import type { EncryptedStorage } from './types'

// The secure storage is made for short texts. So it holds only the key, and the texts are encrypted with it.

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

export const encryptedStorage: EncryptedStorage = {
  getItem: async name => {
    const sealed = await storage.getItem(name)
    if (sealed === null) return null
    const bytes = await aesDecryptAsync(AESSealedData.fromCombined(sealed), await encryptionKey())
    return new TextDecoder().decode(bytes)
  },
  setItem: async (name, text) => {
    const sealed = await aesEncryptAsync(new TextEncoder().encode(text), await encryptionKey())
    await storage.setItem(name, await sealed.combined('base64'))
  },
  removeItem: name => storage.removeItem(name),
}
