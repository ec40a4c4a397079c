import { type RawMeterRecord } from '@zelto/platform/bloodMeter'
import { findClockShift } from './meterClock'
import { type RecordTime } from './meterLog'
import { parseReadingTime } from './meterReadings'

/** How much the clocks of the meter and the phone may differ without a reason. */
const TOLERANCE_MS = 5 * 60_000

/**
 * Finds out when the new records of a read were measured, so that guidance about them compares them rightly with other values.
 * `records` begins with the newest, and `lastReadAt` is the time of the read before, if it is known.
 *
 * The clock of the meter may be wrong: after a change of its battery, or by some hours after a journey or a change to summer time. A
 * time is guessed if it lies in the future, or before the last read, or if the phone is in another zone than when it has set the
 * clock. Then the latest possible time counts, so that nobody misses what to do about low glucose.
 */
export const findRecordTimes = async (records: RawMeterRecord[], lastReadAt = 0): Promise<RecordTime[]> => {
  const shiftAt = await findClockShift()
  let latest = Date.now()
  const isPossible = (time: number) => time <= latest + TOLERANCE_MS && time >= lastReadAt - TOLERANCE_MS

  return records.map(({ timestamp }) => {
    const time = parseReadingTime(timestamp)
    const shift = shiftAt(time)
    const possibleTimes = [time, time - shift].filter(isPossible)
    // No record was measured after a newer one.
    latest = Math.min(latest, possibleTimes.length ? Math.max(...possibleTimes) : latest)
    return { measuredAt: latest, isTimeGuessed: shift !== 0 || !possibleTimes.length }
  })
}
