import { captureException } from '@zelto/platform/crashReporter'
import { DeviceStorageRecord, getDeviceStorageItem, setDeviceStorageItem } from '../../storage/deviceStorage'
import { askMeterIfPossible } from './askMeter'
import { type MeterOperation } from './meterOperation'

const CLOCK_TIMEOUT_MS = 10_000
const MINUTE_MS = 60_000

/** Stores the time zone to which the meter's clock is set, as `getTimezoneOffset` returns it: in minutes behind UTC. */
export const storeTimezoneOffset = (minutes: number) =>
  setDeviceStorageItem(DeviceStorageRecord.timezoneOffset, String(minutes))

/**
 * Returns a function that tells how far a time of the meter is off, in milliseconds, because the phone is in another time zone than when
 * it has set the meter's clock.
 */
export const findClockShift = async () => {
  const minutesWhenSet = await getDeviceStorageItem(DeviceStorageRecord.timezoneOffset).catch(() => null)
  return (time: number) => {
    if (!minutesWhenSet) return 0
    // If the clocks were changed for the summer in the meantime, the shift is an hour off. Without a journey that does no harm,
    // because the record still has its first time.
    return (new Date(time).getTimezoneOffset() - Number(minutesWhenSet)) * MINUTE_MS
  }
}

/**
 * Returns the times that a record of the meter may have when the phone reads it once more: the same `time` as before and, after a
 * journey to another time zone, a shifted one. All are in milliseconds since the epoch.
 *
 * Some meters store only the time on their display, and the phone takes that for a time in its own zone. So a record of 10:00
 * in New York is read as 10:00 in Chicago after a flight there, which is an hour later.
 */
export const timesWhenReadAgain = async (time: number) => {
  const shiftAt = await findClockShift()
  return [time, time + shiftAt(time)]
}

/** Sets the clock of the connected meter to the phone's time. A failure is only reported, and the operation goes on. */
export const setMeterClock = async (operation: MeterOperation) => {
  const response = await askMeterIfPossible(operation, 'clock', CLOCK_TIMEOUT_MS)
  if (response === 'none') return
  await storeTimezoneOffset(new Date().getTimezoneOffset()).catch(captureException)
}
