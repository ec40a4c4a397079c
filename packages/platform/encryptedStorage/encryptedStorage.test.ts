/*
 * Sends a text through sealing and back, with fakes in place of the phone's key store and
 * encryption.
 */
import { encryptedStorage } from '.'

jest.mock('expo-secure-store', () => ({ getItemAsync: async () => 'key', setItemAsync: async () => {} }))
// As Android 8.1 does it: "encrypted" between 12 bytes before and 16 behind, and decrypted with zeros at the end.
jest.mock('expo-crypto', () => {
  const sealed = (content: Uint8Array) => ({
    content,
    combined: async () => btoa(String.fromCharCode(...content)),
    combinedSize: content.length,
    ivSize: 12,
    tagSize: 16,
  })
  return {
    AESEncryptionKey: { import: async () => ({}) },
    AESSealedData: { fromCombined: sealed },
    aesEncryptAsync: async (bytes: Uint8Array) =>
      sealed(Uint8Array.of(...Array(12).fill(1), ...bytes, ...Array(16).fill(2))),
    // Removes the 12 and 16 added bytes, but appends 16 zeros that `unseal` has to cut off.
    aesDecryptAsync: async ({ content }: { content: Uint8Array }) =>
      Uint8Array.of(...content.slice(12, -16), ...Array(16).fill(0)),
  }
})

test('what was kept comes back without the zeros that Android puts behind it', async () => {
  // "ñ" takes two bytes, so 7 characters become 8 bytes, or 36 when sealed; 36 - 12 - 16 is 8
  // again.
  await encryptedStorage.setItem('readings', '["Año"]')
  expect(await encryptedStorage.getItem('readings')).toBe('["Año"]')
})
