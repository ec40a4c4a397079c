import { captureException } from '@zelto/platform/crashReporter'
import { DeviceStorageRecord, getDeviceStorageItem, setDeviceStorageItem } from '../../storage/deviceStorage'
import { askMeterIfPossible } from './askMeter'
import { parseReadingTime } from './meterReadings'
import { type MeterUse } from './meterUse'

const CLOCK_TIMEOUT_MS = 10_000

/** Remembers how many minutes the phone was behind UTC when it set the meter's clock. */
export const storeTimezoneOffset = (minutes: number) =>
  setDeviceStorageItem(DeviceStorageRecord.timezoneOffset, String(minutes))

/** How many seconds the phone was further behind UTC when it set the meter's clock than at the time of a reading. */
export const getTimezoneOffsetDifference = async (timestamp: number) => {
  const stored = await getDeviceStorageItem(DeviceStorageRecord.timezoneOffset).catch(() => null)
  return stored ? (Number(stored) - new Date(parseReadingTime(timestamp)).getTimezoneOffset()) * 60 : 0
}

/** Sets the clock of the connected meter by that of the phone. It matters little if that fails. */
export const setMeterClock = async (use: MeterUse) => {
  const answer = await askMeterIfPossible(use, 'clock', CLOCK_TIMEOUT_MS)
  if (answer !== 'none') await storeTimezoneOffset(new Date().getTimezoneOffset()).catch(captureException)
}
