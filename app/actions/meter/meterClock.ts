import { captureException } from '@zelto/platform/crashReporter'
import { DeviceStorageRecord, getDeviceStorageItem, setDeviceStorageItem } from '../../storage/deviceStorage'
import { askMeterIfPossible } from './askMeter'
import { isInMilliseconds, parseReadingTime } from './meterReadings'
import { type MeterUse } from './meterUse'

const CLOCK_TIMEOUT_MS = 10_000

/** Remembers how many minutes the phone was behind UTC when it set the meter's clock. */
export const storeTimezoneOffset = (minutes: number) =>
  setDeviceStorageItem(DeviceStorageRecord.timezoneOffset, String(minutes))

/**
 * Some meters move the times of all their records when their clock is set to another time zone. Gives the `timestamp` that a
 * record has since then, in the same unit.
 */
export const movedTimestamp = async (timestamp: number) => {
  const minutesAtSetting = await getDeviceStorageItem(DeviceStorageRecord.timezoneOffset).catch(() => null)
  if (!minutesAtSetting) return timestamp
  const minutesAtReading = new Date(parseReadingTime(timestamp)).getTimezoneOffset()
  const minute = isInMilliseconds(timestamp) ? 60_000 : 60
  return timestamp - (Number(minutesAtSetting) - minutesAtReading) * minute
}

/** Sets the clock of the connected meter by that of the phone. It matters little if that fails. */
export const setMeterClock = async (use: MeterUse) => {
  const answer = await askMeterIfPossible(use, 'clock', CLOCK_TIMEOUT_MS)
  if (answer !== 'none') await storeTimezoneOffset(new Date().getTimezoneOffset()).catch(captureException)
}
