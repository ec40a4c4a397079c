// Earlier versions of the app stored only one meter for each phone, with every field as an item of its own.

import {
  DeviceStorageRecord,
  getDeviceStorageItem,
  removeFromDeviceStorage,
} from '../../storage/deviceStorage'
import { type StoredMeters } from './meterStorage'

const KEYS = {
  deviceIdentifier: DeviceStorageRecord.zeltoMeterDeviceIdentifier,
  serialNumber: DeviceStorageRecord.zeltoMeterSerialNumber,
  lastSyncDate: DeviceStorageRecord.zeltoMeterLastSyncDate,
  lastReminderDate: DeviceStorageRecord.zeltoMeterLastReminderDate,
  lastLimitWarningDate: DeviceStorageRecord.zeltoMeterLastLimitWarningDate,
  lastCalloutReminder: DeviceStorageRecord.zeltoMeterLastCalloutReminder,
}

/** Reads the meter that an earlier version has stored, without whose it was. So it counts as that of the person who is logged in. */
export const readEarlierMeter = async (loggedInUserId: string): Promise<StoredMeters> => {
  const fields = await Promise.all(
    Object.entries(KEYS).map(async ([field, key]) => [field, await getDeviceStorageItem(key)] as const),
  )
  const stored: Record<string, string> = Object.fromEntries(
    fields.flatMap(([field, text]) => (text ? [[field, text]] : [])),
  )
  const { lastCalloutReminder, ...meter } = stored
  const reminder = lastCalloutReminder && { lastCalloutReminder: JSON.parse(lastCalloutReminder) }
  return { [loggedInUserId]: { ...meter, ...reminder } }
}

export const removeEarlierMeter = () => removeFromDeviceStorage(Object.values(KEYS))
