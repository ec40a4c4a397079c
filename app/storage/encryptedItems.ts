import { encryptedStorage } from '@zelto/platform/encryptedStorage'
import { reportItemError } from './reportItemError'

/** The items that are stored encrypted on the device. Each person has their own ones, except for `cookieOwner`. */
export const encryptedFlags = {
  /** The log of the person's blood meter (`MeterLog`). Earlier versions stored its newest record in the second item. */
  offlineMeterSync: 'offlineBiomarkerSync',
  latestReadingSynced: 'latestReadingSynced',
  /** Readings that the patient has entered and that still have to be sent. */
  unsentReadings: 'unsentReadings',
  /** Messages to the care team that still have to be sent. */
  unsentChatMessages: 'unsentChatMessages',
  /** The person's drafts that outlast the app (`drafts.ts`). */
  lastingDrafts: 'lastingDrafts',
  /** The drafts of the two forms for an applicant's health history, until the enrollment portal has the answers. */
  unsentAboutYou: 'unsentAboutYou',
  unsentRoviviProfile: 'unsentRoviviProfile',
  /** What the patient still has to read about their readings. */
  unreadGuidance: 'unreadGuidance',
  /** The e-mail address of the person whose cookies the phone has. */
  cookieOwner: 'cookieOwner',
} as const

export type EncryptedFlag = (typeof encryptedFlags)[keyof typeof encryptedFlags]

/** The id of a person. */
type Owner = string | number

let defaultOwner = ''

/**
 * Sets the owner for calls that don't name one. Called when a patient's profile is loaded. Before that, right after a login, the
 * default is still the previous patient, so a call for somebody's own item has to name its owner.
 */
export const setUser = (id: number) => {
  defaultOwner = String(id)
}

const keyOf = (flag: EncryptedFlag, owner: Owner = defaultOwner) =>
  flag === encryptedFlags.cookieOwner ? flag : flag + owner

/** Returns undefined if the work fails, and reports why. */
const runWithReport = async <Value>(action: string, flag: EncryptedFlag, work: () => Promise<Value>) => {
  try {
    return await work()
  } catch (thrown) {
    reportItemError({ action, flag, thrown })
    return undefined
  }
}

/** Returns undefined if there is no such item, or if it can't be read. Never rejects. */
export const getEncryptedItem = <Value>(flag: EncryptedFlag, owner?: Owner) =>
  runWithReport('getting encrypted item', flag, async () => {
    const text = await encryptedStorage.getItem(keyOf(flag, owner))
    return text ? (JSON.parse(text) as Value) : undefined
  })

/** Returns whether the value is stored. Never rejects. */
export const setEncryptedItem = async (flag: EncryptedFlag, value: unknown, owner?: Owner) =>
  (await runWithReport('setting encrypted item:', flag, async () => {
    await encryptedStorage.setItem(keyOf(flag, owner), JSON.stringify(value))
    return true
  })) ?? false

/** Returns whether the item is gone. Never rejects. */
export const removeEncryptedItem = async (flag: EncryptedFlag, owner?: Owner) =>
  (await runWithReport('removing encrypted item:', flag, async () => {
    await encryptedStorage.removeItem(keyOf(flag, owner))
    return true
  })) ?? false
