// Some meters store only the time on their display, and the phone takes that for a time in its own zone. So a record of 10:00 in
// New York is read as 10:00 in Chicago after a flight there, which is an hour later. To recognize the record all the same, the phone
// stores in which time zone it has read it.

import { DeviceStorageRecord, getDeviceStorageItem, setDeviceStorageItem } from '../../storage/deviceStorage'

const MINUTE_MS = 60_000

/**
 * To be called with the time of the newest record, after each read that has returned any. After a read without records, the stored
 * time zone has to stay: it belongs to the newest record of an earlier read.
 */
export const storeTimezoneOffset = (time: number) =>
  setDeviceStorageItem(DeviceStorageRecord.timezoneOffset, String(new Date(time).getTimezoneOffset()))

/**
 * Returns the times that the newest record of the last read may have when the phone reads it once more: the same `time` as before
 * and, after a journey to another time zone, a shifted one. All are in milliseconds since the epoch.
 */
export const timesWhenReadAgain = async (time: number) => {
  const minutesWhenRead = await getDeviceStorageItem(DeviceStorageRecord.timezoneOffset).catch(() => null)
  if (!minutesWhenRead) return [time]
  const minutesHere = new Date(time).getTimezoneOffset()
  const shiftMs = (minutesHere - Number(minutesWhenRead)) * MINUTE_MS
  return [time, time + shiftMs]
}
