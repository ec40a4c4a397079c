/*
 * Turns texts into UTF-8 bytes, seals them and stores the result as base64; reading reverses these
 * steps.
 */
import { storage } from '../storage'
import { seal, unseal } from './sealing'
import type { EncryptedStorage } from './types'

/**
 * `atob` returns one character per byte, with codes from 0 to 255.
 */
const bytesFromBase64 = (text: string) => Uint8Array.from(atob(text), character => character.charCodeAt(0))

/** Stores texts on the phone, encrypted with a key of the phone's own. */
export const encryptedStorage: EncryptedStorage = {
  // Null means that nothing is stored; if unsealing fails, this rejects.
  getItem: async name => {
    const sealedText = await storage.getItem(name)
    if (sealedText === null) return null
    return new TextDecoder().decode(await unseal(bytesFromBase64(sealedText)))
  },
  setItem: async (name, text) => {
    const sealed = await seal(new TextEncoder().encode(text))
    await storage.setItem(name, await sealed.combined('base64'))
  },
  removeItem: name => storage.removeItem(name),
}
