import type { EncryptedStorage } from './types'

const texts = new Map<string, string>()

/** Keeps texts only until the page is closed, because browsers have no safe place for a key. */
export const encryptedStorage: EncryptedStorage = {
  getItem: async name => texts.get(name) ?? null,
  setItem: async (name, text) => void texts.set(name, text),
  removeItem: async name => void texts.delete(name),
}
