import { DeviceStorageRecord, getDeviceStorageItem, setDeviceStorageItem } from '../../storage/deviceStorage'
import { parseReadingTime } from './meterReadings'

/** Remembers how many minutes the phone was behind UTC when it set the meter's clock. */
export const storeTimezoneOffset = (minutes: number) =>
  setDeviceStorageItem(DeviceStorageRecord.timezoneOffset, String(minutes))

/** How many seconds the phone was further behind UTC when it set the meter's clock than at the time of a reading. */
export const getTimezoneOffsetDifference = async (timestamp: number) => {
  const stored = await getDeviceStorageItem(DeviceStorageRecord.timezoneOffset).catch(() => null)
  return stored ? (Number(stored) - new Date(parseReadingTime(timestamp)).getTimezoneOffset()) * 60 : 0
}
