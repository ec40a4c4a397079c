import { captureException } from '@zelto/platform/crashReporter'
import { encryptedStorage } from '@zelto/platform/encryptedStorage'
import { messageForLogs } from '../api/apiError'

/** What is kept encrypted on the device, for each person apart. */
export const encryptedFlags = {
  /** What a person's syncs have left (`MeterLog`). Earlier versions kept the latest record apart, in the second item. */
  offlineMeterSync: 'offlineBiomarkerSync',
  latestReadingSynced: 'latestReadingSynced',
  /** Readings that the patient has entered and that still have to be sent. */
  unsentReadings: 'unsentReadings',
  /** Messages to the care team that still have to be sent. */
  unsentChatMessages: 'unsentChatMessages',
  /** What applicants have typed into the forms of their health history and the portal doesn't have yet. */
  unsentAboutYou: 'unsentAboutYou',
  unsentRoviviProfile: 'unsentRoviviProfile',
  /** Questions and guidance about readings that the patient hasn't gone through yet. */
  unreadResponses: 'unreadResponses',
  unreadSyncResult: 'unreadSyncResult',
  /** The e-mail address of whoever the cookies belong to. It is kept for the phone, not for a person. */
  cookieOwner: 'cookieOwner',
} as const

export type EncryptedFlag = (typeof encryptedFlags)[keyof typeof encryptedFlags]

/** These hold what people have entered, or their values. An error may quote any part, so its text is never reported. */
const ENTRIES: EncryptedFlag[] = [
  encryptedFlags.unsentReadings,
  encryptedFlags.unsentChatMessages,
  encryptedFlags.unsentAboutYou,
  encryptedFlags.unsentRoviviProfile,
  encryptedFlags.unreadResponses,
  encryptedFlags.unreadSyncResult,
  encryptedFlags.cookieOwner,
]

/** An error with one of these names may quote a reading. */
const READING_FIELDS =
  /sampleCode|timestamp|prandialCode|displayableValueMgdl|displayableValueMmol|isInfinity|initialUnitCode/

let userId = ''

/** From now on the items of this person are read and written. */
export const setUser = (id: number) => {
  userId = String(id)
}

const attempt = async <Value>(action: string, flag: EncryptedFlag, work: () => Promise<Value>) => {
  try {
    return await work()
  } catch (thrown) {
    const text = messageForLogs(thrown)
    const errorCode = (thrown as { code?: unknown } | undefined)?.code
    const mayQuote = ENTRIES.includes(flag) || READING_FIELDS.test(text)
    captureException(new Error(`Error ${action} ${flag}`), {
      extra: { error: mayQuote ? 'REDACTED' : text, errorCode },
    })
    return undefined
  }
}

// None of these rejects: failures are reported. `owner` is the id of a person, by default the one of `setUser`.

export const getEncryptedItem = <Value>(flag: EncryptedFlag, owner: string | number = userId) =>
  attempt('getting encrypted item', flag, async () => {
    const text = await encryptedStorage.getItem(flag + owner)
    return text ? (JSON.parse(text) as Value) : undefined
  })

/** Gives whether the value is stored. */
export const setEncryptedItem = async (
  flag: EncryptedFlag,
  value: unknown,
  owner: string | number = userId,
) =>
  (await attempt('setting encrypted item:', flag, async () => {
    await encryptedStorage.setItem(flag + owner, JSON.stringify(value))
    return true
  })) ?? false

export const removeEncryptedItem = async (flag: EncryptedFlag, owner: string | number = userId) =>
  (await attempt('removing encrypted item:', flag, async () => {
    await encryptedStorage.removeItem(flag + owner)
    return true
  })) ?? false
