import type { EncryptedStorage } from './types'

const texts = new Map<string, string>()

/** Browsers have no safe place for the key, so the texts last only until the page is closed. */
export const encryptedStorage: EncryptedStorage = {
  getItem: async name => texts.get(name) ?? null,
  setItem: async (name, text) => void texts.set(name, text),
  removeItem: async name => void texts.delete(name),
}
