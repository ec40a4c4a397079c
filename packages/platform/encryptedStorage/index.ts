import { storage } from '../storage'
import { seal, unseal } from './sealing'
import type { EncryptedStorage } from './types'

const bytesOf = (base64: string) => Uint8Array.from(atob(base64), character => character.charCodeAt(0))

export const encryptedStorage: EncryptedStorage = {
  getItem: async name => {
    const sealed = await storage.getItem(name)
    return sealed === null ? null : new TextDecoder().decode(await unseal(bytesOf(sealed)))
  },
  setItem: async (name, text) => {
    const sealed = await seal(new TextEncoder().encode(text))
    await storage.setItem(name, await sealed.combined('base64'))
  },
  removeItem: name => storage.removeItem(name),
}
