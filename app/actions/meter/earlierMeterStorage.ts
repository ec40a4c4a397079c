// Earlier versions of the app stored only one meter for each phone, with every field as an item of its own.

import {
  DeviceStorageRecord,
  getDeviceStorageItem,
  removeFromDeviceStorage,
} from '../../storage/deviceStorage'
import { type StoredMeters } from './meterStorage'

const KEYS = {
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
export const readEarlierMeter = async (loggedInUserId: string): Promise<StoredMeters> => {
  const fields = await Promise.all(
    Object.entries(KEYS).map(async ([field, key]) => [field, await getDeviceStorageItem(key)] as const),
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

export const removeEarlierMeter = () => removeFromDeviceStorage(Object.values(KEYS))
