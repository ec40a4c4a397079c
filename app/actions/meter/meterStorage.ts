import { captureException } from '@zelto/platform/crashReporter'
import { createQueue } from '@zelto/utils/createQueue'
import {
  DeviceStorageRecord,
  getDeviceStorageItem,
  removeFromDeviceStorage,
  setDeviceStorageItem,
} from '../../storage/deviceStorage'
import { type zeltoMeterLocalStorageLoaded } from '../../store/creators/zeltoMeter'

export type StoredMeter = Parameters<typeof zeltoMeterLocalStorageLoaded>[0]

/**
 * Each person's own meter, by user id. It is a single item, so no meter is ever stored with the owner or the dates of
 * another.
 */
export type StoredMeters = Record<string, Partial<StoredMeter>>

const { zeltoMeters } = DeviceStorageRecord

/** Where earlier versions stored the fields of the only meter that a phone could have. */
const EARLIER_KEYS = {
  owner: DeviceStorageRecord.zeltoMeterOwner,
  deviceIdentifier: DeviceStorageRecord.zeltoMeterDeviceIdentifier,
  serialNumber: DeviceStorageRecord.zeltoMeterSerialNumber,
  lastSyncDate: DeviceStorageRecord.zeltoMeterLastSyncDate,
  lastReminderDate: DeviceStorageRecord.zeltoMeterLastReminderDate,
  lastLimitWarningDate: DeviceStorageRecord.zeltoMeterLastLimitWarningDate,
  lastCalloutReminder: DeviceStorageRecord.zeltoMeterLastCalloutReminder,
}

/** The first versions didn't store whose meter it was: then it is that of the person who is logged in now. */
const readEarlier = async (userId: string): Promise<StoredMeters> => {
  const read = Object.entries(EARLIER_KEYS).map(
    async ([field, key]) => [field, await getDeviceStorageItem(key)] as const,
  )
  const stored: Record<string, string> = Object.fromEntries(
    (await Promise.all(read)).flatMap(([field, text]) => (text ? [[field, text]] : [])),
  )
  const { owner = userId, lastCalloutReminder, ...meter } = stored
  // Either of these two may have declined the offer to pair a meter, so both only get it again after a while.
  const reminder = lastCalloutReminder && { lastCalloutReminder: JSON.parse(lastCalloutReminder) }
  return { [userId]: { ...reminder }, [owner]: { ...meter, ...reminder } }
}

const write = async (meters: StoredMeters, before: string | null) => {
  const text = JSON.stringify(meters)
  if (text === before) return
  await setDeviceStorageItem(zeltoMeters, text)
  if (!before) await removeFromDeviceStorage(Object.values(EARLIER_KEYS))
}

type Change = (meters: StoredMeters) => StoredMeters | Promise<StoredMeters>

const inTurn = createQueue()

/**
 * Gives all meters after the change, or none if the device can't read them: then nothing is changed. What it can't write is
 * lost when the app ends. `userId` is who is logged in.
 */
export const changeMeters = (userId: string, change: Change) =>
  inTurn(async (): Promise<StoredMeters> => {
    try {
      const text = await getDeviceStorageItem(zeltoMeters)
      const meters = await change(text ? JSON.parse(text) : await readEarlier(userId))
      await write(meters, text).catch(captureException)
      return meters
    } catch (error) {
      captureException(error)
      return {}
    }
  })

/** `userId` is who is logged in. What earlier versions have stored without an owner is theirs. */
export const readMeters = (userId: string) => changeMeters(userId, meters => meters)
