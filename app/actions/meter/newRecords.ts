// Finds out which of the meter's records are new, and stores them until they are sent.

import { type RawMeterRecord } from '@zelto/platform/bloodMeter'
import { timesWhenReadAgain } from './meterClock'
import { afterSuccessfulRead, type MeterLog, updateLog, wasAway } from './meterLog'
import { parseReadingTime } from './meterReadings'
import { createBatch } from './unsentBatches'

/**
 * How the meter is read:
 *
 * | mode       | when                                             | the meter returns | the phone stores    |
 * | ---------- | ------------------------------------------------ | ----------------- | ------------------- |
 * | `baseline` | nobody knows which records are this person's     | all records       | only the newest one |
 * | `all`      | new records may have got lost at an earlier read | all records       | those that are new  |
 * | `new`      | otherwise                                        | its new records   | those that are new  |
 */
export type ReadMode = 'baseline' | 'all' | 'new'

/** `firstSync` is the first one since the meter was paired. A read before a reset also counts as a sync. */
type Occasion = 'pairing' | 'firstSync' | 'laterSync'

const chooseMode = (log: MeterLog, meter: string, occasion: Occasion): ReadMode => {
  // At a later sync the log is that of this meter, even if an earlier version of the app has written it without naming the meter.
  const isLogOfThisMeter = occasion === 'laterSync' || (log.meter === meter && !!log.newest)
  if (!isLogOfThisMeter) return 'baseline'
  // The meter is always asked for all records then.
  if (occasion === 'pairing') return 'all'
  // Without `newest`, which some logs of earlier versions don't have, all records on the meter would count as new. So only the
  // meter itself can tell then.
  return log.isIncomplete && log.newest ? 'all' : 'new'
}

/**
 * Decides how to read the meter. Has to be called before the meter is asked for records: it also notes in the log that some may
 * get lost, until `storeNewRecords` has stored them.
 */
export const beginRead = (owner: string, meter: string, occasion: Occasion) =>
  updateLog(owner, (log): [MeterLog, ReadMode] => {
    const mode = chooseMode(log, meter, occasion)
    const newest = mode === 'baseline' ? undefined : log.newest
    return [{ ...log, meter, newest, isIncomplete: true }, mode]
  })

const timeOf = ({ timestamp }: RawMeterRecord) => parseReadingTime(timestamp)

/**
 * Returns the records that came after the newest one of the last read. `records` begins with the newest.
 *
 * After a journey the phone may read all times differently (`timesWhenReadAgain`). `timeShift` is by how many milliseconds.
 */
const findNewRecords = async (
  records: RawMeterRecord[],
  lastNewest: MeterLog['newest'],
  mode: ReadMode,
): Promise<{ newRecords: RawMeterRecord[]; timeShift: number }> => {
  if (!lastNewest || lastNewest === 'none') return { newRecords: records, timeShift: 0 }

  const lastTime = timeOf(lastNewest)
  const possibleTimes = await timesWhenReadAgain(lastTime)
  const position = records.findIndex(
    record => possibleTimes.includes(timeOf(record)) && record.value.value === lastNewest.value.value,
  )
  const found = records[position]
  if (found) return { newRecords: records.slice(0, position), timeShift: timeOf(found) - lastTime }

  // The meter has returned only new records, or it was emptied. What it calls new is new, whatever its time, because the clock
  // of the meter may have been set back.
  const newRecords =
    mode === 'new' ? records : records.filter(record => timeOf(record) > Math.min(...possibleTimes))
  return { newRecords, timeShift: 0 }
}

/**
 * Stores the new records of a read until they are sent. `records` is what the meter has returned, beginning with the newest.
 * Resolves to:
 *
 * - `batch`: the new records. They are reserved for the caller, who has to send them or call `releaseBatches`.
 * - `hasReturnedOld`: whether the meter was asked for new records only, and has also returned old ones.
 */
export const storeNewRecords = (owner: string, records: RawMeterRecord[], mode: ReadMode) =>
  updateLog(owner, async log => {
    if (mode === 'baseline')
      return [
        { ...afterSuccessfulRead(log), newest: records[0] ?? 'none' },
        { batch: createBatch([]), hasReturnedOld: false },
      ]

    const { newRecords, timeShift } = await findNewRecords(records, log.newest, mode)
    // The others were measured while the meter wasn't this person's.
    const ownRecords = newRecords.filter(record => !wasAway(log, timeOf(record) - timeShift))
    const batch = createBatch(ownRecords)
    return [
      {
        ...afterSuccessfulRead(log),
        unsent: ownRecords.length ? [...log.unsent, batch] : log.unsent,
        newest: newRecords[0] ?? log.newest,
      },
      { batch, hasReturnedOld: mode === 'new' && newRecords.length < records.length },
    ]
  })
