/*
 * Checks that encrypted items survive a round trip through storage, stay separate for each person,
 * and fail without leaking health data. The secure store and the native encryption are replaced,
 * so that real encryption runs in Node. Both tests share one module state: the owner that the
 * first one sets last still applies in the second.
 */
import { setReportSink } from '@zelto/platform/crashReporter'
import { storage } from '@zelto/platform/storage'
import {
  encryptedFlags,
  getEncryptedItem,
  removeEncryptedItem,
  setEncryptedItem,
  setUser,
} from './encryptedItems'

/**
 * Jest hoists the mocks above this line, and their factories may refer to it only because its name
 * starts with "mock".
 */
const mockEntries = new Map<string, string>()
jest.mock('expo-secure-store', () => ({
  getItemAsync: async (key: string) => mockEntries.get(key) ?? null,
  setItemAsync: async (key: string, value: string) => void mockEntries.set(key, value),
}))
// The browser's side of the library encrypts in earnest, also in Node.
jest.mock('expo-crypto/build/aes/ExpoCryptoAES', () => {
  const library = jest.requireActual('expo-crypto/build/aes/ExpoCryptoAES.web')
  const { SealedData } = library.default
  const fromCombined = SealedData.fromCombined.bind(SealedData)
  // Text that wasn't decoded to bytes throws here, so reading would give undefined instead of the
  // readings.
  SealedData.fromCombined = (sealed: unknown) => {
    if (typeof sealed === 'string') throw new TypeError('Android takes only bytes')
    return fromCombined(sealed)
  }
  return library
})

const { offlineMeterSync, latestReadingSynced } = encryptedFlags
/**
 * The accented letter takes two bytes in UTF-8, which shows that the encoding survives too.
 */
const readings = [{ sampleCode: 1, displayableValueMgdl: 104, note: 'después' }]

test('each patient has encrypted items of their own', async () => {
  setUser(1234)
  expect(await getEncryptedItem(offlineMeterSync)).toBeUndefined()
  expect(
    await Promise.all([
      setEncryptedItem(offlineMeterSync, readings),
      setEncryptedItem(latestReadingSynced, 7),
    ]),
  ).toEqual([true, true])
  expect(
    await Promise.all([getEncryptedItem(offlineMeterSync), getEncryptedItem(latestReadingSynced)]),
  ).toEqual([readings, 7])
  // The key is the flag followed by the owner. Plain JSON would fail the pattern with its brackets
  // and quotes.
  expect(await storage.getItem('offlineBiomarkerSync1234')).toMatch(/^[A-Za-z0-9+/]{60,}=*$/)

  setUser(99)
  expect(await getEncryptedItem(offlineMeterSync)).toBeUndefined()
  setUser(1234)
  expect(await removeEncryptedItem(offlineMeterSync)).toBe(true)
  expect(await getEncryptedItem(offlineMeterSync)).toBeUndefined()
})

test('a failure is reported without the reading that its text quotes', async () => {
  const report = jest.fn()
  setReportSink(report)
  const fail = jest
    .spyOn(storage, 'setItem')
    .mockRejectedValue(new Error('No room for {displayableValueMgdl: 104}'))
  expect(await setEncryptedItem(offlineMeterSync, readings)).toBe(false)
  fail.mockRestore()
  // The title has the flag alone, without the owner's id.
  expect(report).toHaveBeenCalledWith(new Error('Error setting encrypted item: offlineBiomarkerSync'), {
    extra: { error: 'REDACTED' },
  })
})
