import { captureException } from '@zelto/platform/crashReporter'
import { createQueue } from '@zelto/utils/createQueue'
import {
  DeviceStorageRecord,
  getDeviceStorageItem,
  removeFromDeviceStorage,
  setDeviceStorageItem,
} from '../../storage/deviceStorage'
import { type zeltoMeterLocalStorageLoaded } from '../../store/creators/zeltoMeter'

/** A person's paired meter, and the dates of what they have done with it. */
export type StoredMeter = Parameters<typeof zeltoMeterLocalStorageLoaded>[0]

/**
 * The meters of everybody who uses this phone, by user id. They are stored as a single item, so that a change of two people's
 * meters is never stored by half.
 */
export type StoredMeters = Record<string, Partial<StoredMeter>>

const { zeltoMeters } = DeviceStorageRecord

/** Earlier versions stored only one meter for each phone, with every field as an item of its own. */
const EARLIER_KEYS = {
  owner: DeviceStorageRecord.zeltoMeterOwner,
  deviceIdentifier: DeviceStorageRecord.zeltoMeterDeviceIdentifier,
  serialNumber: DeviceStorageRecord.zeltoMeterSerialNumber,
  lastSyncDate: DeviceStorageRecord.zeltoMeterLastSyncDate,
  lastReminderDate: DeviceStorageRecord.zeltoMeterLastReminderDate,
  lastLimitWarningDate: DeviceStorageRecord.zeltoMeterLastLimitWarningDate,
  lastCalloutReminder: DeviceStorageRecord.zeltoMeterLastCalloutReminder,
}

/**
 * Reads the meter that an earlier version has stored. The first versions didn't store whose it was. Then it counts as that of
 * the person who is logged in.
 */
const readEarlierMeter = async (loggedInUserId: string): Promise<StoredMeters> => {
  const fields = await Promise.all(
    Object.entries(EARLIER_KEYS).map(
      async ([field, key]) => [field, await getDeviceStorageItem(key)] as const,
    ),
  )
  const stored: Record<string, string> = Object.fromEntries(
    fields.flatMap(([field, text]) => (text ? [[field, text]] : [])),
  )
  const { owner = loggedInUserId, lastCalloutReminder, ...meter } = stored

  // Either the meter's owner or the person who is logged in has declined to pair a meter: earlier versions didn't store which. So
  // the app asks neither of them again too soon.
  const reminder = lastCalloutReminder && { lastCalloutReminder: JSON.parse(lastCalloutReminder) }
  return { [loggedInUserId]: { ...reminder }, [owner]: { ...meter, ...reminder } }
}

const write = async (meters: StoredMeters, previousText: string | null) => {
  const text = JSON.stringify(meters)
  if (text === previousText) return
  await setDeviceStorageItem(zeltoMeters, text)
  const hasEarlierItems = !previousText
  if (hasEarlierItems) await removeFromDeviceStorage(Object.values(EARLIER_KEYS))
}

/** Changes run one after the other, so that none overwrites another. */
const inTurn = createQueue()

/**
 * Changes the stored meters of all people, and returns them. If the phone can't read them, nothing is changed, and the result is
 * empty. If it can't store the change, only the result has it. Never rejects.
 *
 * `loggedInUserId` is only for `readEarlierMeter`, and doesn't select a meter.
 */
export const changeMeters = (
  loggedInUserId: string,
  change: (meters: StoredMeters) => StoredMeters | Promise<StoredMeters>,
) =>
  inTurn(async (): Promise<StoredMeters> => {
    try {
      const text = await getDeviceStorageItem(zeltoMeters)
      const meters = await change(text ? JSON.parse(text) : await readEarlierMeter(loggedInUserId))
      await write(meters, text).catch(captureException)
      return meters
    } catch (error) {
      captureException(error)
      return {}
    }
  })

/** Returns the stored meters of all people. If an earlier version has stored them, they are first stored in today's format. */
export const readMeters = (loggedInUserId: string) => changeMeters(loggedInUserId, meters => meters)
