import { type RawMeterRecord } from '@zelto/platform/bloodMeter'
import { findRecordTimes } from './findRecordTimes'
import { timesWhenReadAgain } from './meterClock'
import { afterSuccessfulRead, type MeterLog, updateLog, wasAway } from './meterLog'
import { parseReadingTime } from './meterReadings'
import { type ReadMode } from './readMode'
import { createBatch } from './unsentBatches'

const timeOf = ({ timestamp }: RawMeterRecord) => parseReadingTime(timestamp)

interface NewRecords {
  newRecords: RawMeterRecord[]
  /**
   * How far the times of these records have shifted since the last read, in milliseconds, because the person has travelled to
   * another time zone (`timesWhenReadAgain`).
   */
  timeShift: number
}

/** Returns the records that came after `lastNewest`, the newest one of the last read. `records` begins with the newest. */
const findNewRecords = async (
  records: RawMeterRecord[],
  lastNewest: MeterLog['newest'],
  mode: ReadMode,
): Promise<NewRecords> => {
  if (!lastNewest || lastNewest === 'none') return { newRecords: records, timeShift: 0 }

  const lastTime = timeOf(lastNewest)
  const possibleTimes = await timesWhenReadAgain(lastTime)
  const position = records.findIndex(
    record => possibleTimes.includes(timeOf(record)) && record.value.value === lastNewest.value.value,
  )
  const found = records[position]
  if (found) return { newRecords: records.slice(0, position), timeShift: timeOf(found) - lastTime }

  // The meter was asked for new records, and has returned no others. They count whatever their time is, because the clock of the
  // meter may have been set back.
  if (mode === 'new') return { newRecords: records, timeShift: 0 }
  // Among all records the last one is missing, for example because the meter was emptied. Only the times tell what is new then.
  const earliestTime = Math.min(...possibleTimes)
  return { newRecords: records.filter(record => timeOf(record) > earliestTime), timeShift: 0 }
}

/**
 * If the clock of the meter is ahead, for example after a flight west, its records may lie in the future. They count as measured
 * now, a second apart. Otherwise the first of them would be the latest reading for hours, whatever else is measured meanwhile.
 */
const withoutFutureTimes = (records: RawMeterRecord[]) => {
  const now = Date.now()
  // The newest record comes first. `parseReadingTime` also reads milliseconds on iPhones.
  return records.map((record, position) =>
    timeOf(record) > now ? { ...record, timestamp: now - position * 1000 } : record,
  )
}

/**
 * Finds out which records of a read are new, and stores them until they are sent. `records` is what the meter has returned,
 * beginning with the newest. `mode` comes from `beginRead`, which has to be called before the read. Resolves to:
 *
 * - `batch`: the new records. They are reserved for the caller, who has to send them or call `releaseBatches`.
 * - `hasReturnedOld`: whether the meter was asked for new records only, and has also returned old ones.
 */
export const storeNewRecords = (owner: string, records: RawMeterRecord[], mode: ReadMode) =>
  updateLog(owner, async log => {
    if (mode === 'baseline') {
      const newest = records[0] ?? 'none'
      return [
        { ...afterSuccessfulRead(log), newest, lastReadAt: Date.now() },
        { batch: createBatch([]), hasReturnedOld: false },
      ]
    }

    const { newRecords, timeShift } = await findNewRecords(records, log.newest, mode)
    // Leaves out what was measured while the meter wasn't paired with this person. Those periods are in real time, so the shift is
    // taken off for the comparison. The records keep it, so that the app shows the same time of day as the meter.
    const ownRecords = newRecords.filter(record => !wasAway(log, timeOf(record) - timeShift))
    const batch = {
      ...createBatch(withoutFutureTimes(ownRecords)),
      times: await findRecordTimes(ownRecords, log.lastReadAt),
    }
    return [
      {
        ...afterSuccessfulRead(log),
        unsent: ownRecords.length ? [...log.unsent, batch] : log.unsent,
        // With the time that the meter gives, by which the next read finds the record again.
        newest: newRecords[0] ?? log.newest,
        lastReadAt: Date.now(),
      },
      { batch, hasReturnedOld: mode === 'new' && newRecords.length < records.length },
    ]
  })
