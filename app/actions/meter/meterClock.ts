import { captureException } from '@zelto/platform/crashReporter'
import { DeviceStorageRecord, getDeviceStorageItem, setDeviceStorageItem } from '../../storage/deviceStorage'
import { askMeterIfPossible } from './askMeter'
import { type MeterUse } from './meterUse'

const CLOCK_TIMEOUT_MS = 10_000
const MINUTE_MS = 60_000

/** Remembers in which time zone the phone has set the meter's clock: so many minutes behind UTC. */
export const storeTimezoneOffset = (minutes: number) =>
  setDeviceStorageItem(DeviceStorageRecord.timezoneOffset, String(minutes))

/**
 * Some meters know only the time on their display, and the phone reads it in its own time zone. So after a flight from New
 * York to Chicago, a record of 10:00 still says 10:00, which is an hour later there. Gives that later time, in milliseconds.
 */
export const timeInThisZone = async (time: number) => {
  const minutesWhenSet = await getDeviceStorageItem(DeviceStorageRecord.timezoneOffset).catch(() => null)
  if (!minutesWhenSet) return time
  const minutesHere = new Date(time).getTimezoneOffset()
  return time + (minutesHere - Number(minutesWhenSet)) * MINUTE_MS
}

/** Sets the clock of the connected meter by that of the phone. It matters little if that fails. */
export const setMeterClock = async (use: MeterUse) => {
  const answer = await askMeterIfPossible(use, 'clock', CLOCK_TIMEOUT_MS)
  if (answer !== 'none') await storeTimezoneOffset(new Date().getTimezoneOffset()).catch(captureException)
}
