import { captureException } from '@zelto/platform/crashReporter'
import { encryptedStorage } from '@zelto/platform/encryptedStorage'
import { errorMessage } from '../api/apiError'

/** What is kept encrypted on the device, for each patient apart. */
export const encryptedFlags = {
  /** Readings of the meter that still have to be sent. */
  offlineMeterSync: 'offlineBiomarkerSync',
  latestReadingSynced: 'latestReadingSynced',
} as const

type Flag = (typeof encryptedFlags)[keyof typeof encryptedFlags]

/** An error with one of these names may quote a reading. */
const READING_FIELDS =
  /sampleCode|timestamp|prandialCode|displayableValueMgdl|displayableValueMmol|isInfinity|initialUnitCode/

let userId = ''

/** From now on the items of this patient are read and written. */
export const setUser = (id: number) => {
  userId = String(id)
}

const attempt = async <Value>(name: string, work: () => Promise<Value>) => {
  try {
    return await work()
  } catch (thrown) {
    const text = errorMessage(thrown)
    const errorCode = (thrown as { code?: unknown } | undefined)?.code
    captureException(new Error(name), {
      extra: { error: READING_FIELDS.test(text) ? 'REDACTED' : text, errorCode },
    })
    return undefined
  }
}

// None of these rejects: failures are reported.

export const getEncryptedItem = <Value>(flag: Flag) =>
  attempt(`Error getting encrypted item ${flag}`, async () => {
    const text = await encryptedStorage.getItem(flag + userId)
    return text ? (JSON.parse(text) as Value) : undefined
  })

/** Gives whether the value is stored. */
export const setEncryptedItem = async (flag: Flag, value: unknown) =>
  (await attempt(`Error setting encrypted item: ${flag}`, async () => {
    await encryptedStorage.setItem(flag + userId, JSON.stringify(value))
    return true
  })) ?? false

export const removeEncryptedItem = async (flag: Flag) =>
  (await attempt(`Error removing encrypted item: ${flag}`, async () => {
    await encryptedStorage.removeItem(flag + userId)
    return true
  })) ?? false
