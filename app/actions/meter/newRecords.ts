// Finds out which of the meter's records are new, and stores them until they are sent.

import { type RawMeterRecord } from '@zelto/platform/bloodMeter'
import { timesWhenReadAgain } from './meterClock'
import { type CommandName } from './meterCommands'
import { afterSuccessfulRead, type MeterLog, updateLog, wasAway } from './meterLog'
import { parseReadingTime } from './meterReadings'
import { createBatch } from './unsentBatches'

/**
 * How the meter is read:
 *
 * | mode       | when                                                   | the meter returns | the phone stores    |
 * | ---------- | ------------------------------------------------------ | ----------------- | ------------------- |
 * | `baseline` | the log doesn't say which records are this person's    | all records       | only the newest one |
 * | `all`      | an earlier read may have missed some, and at a pairing | all records       | those that are new  |
 * | `new`      | otherwise                                              | its new records   | those that are new  |
 */
export type ReadMode = 'baseline' | 'all' | 'new'

/** The command to send to the meter (`askMeter`). */
export const READ_COMMANDS: Record<ReadMode, CommandName> = {
  baseline: 'allRecords',
  all: 'allRecords',
  new: 'newRecords',
}

/** `firstSync` is the first one since the meter was paired. A read before a reset also counts as a sync. */
type Occasion = 'pairing' | 'firstSync' | 'laterSync'

const chooseMode = (log: MeterLog, meter: string, occasion: Occasion): ReadMode => {
  // A later sync always has the log of this meter, even if an earlier version of the app hasn't stored the meter's identifier.
  const isOtherLog = occasion !== 'laterSync' && log.meter !== meter
  if (isOtherLog) return 'baseline'
  // Some logs of earlier versions have no `newest` either. Later syncs then rely on what the meter itself calls new.
  if (!log.newest) return occasion === 'laterSync' ? 'new' : 'baseline'
  return occasion === 'pairing' || log.isIncomplete ? 'all' : 'new'
}

/**
 * Decides how to read the meter. Has to be called before the meter is asked for records: until `storeNewRecords` has stored them,
 * the log says that some may be missing, so that the next read asks for all.
 */
export const beginRead = (owner: string, meter: string, occasion: Occasion) =>
  updateLog(owner, (log): [MeterLog, ReadMode] => {
    const mode = chooseMode(log, meter, occasion)
    const newest = mode === 'baseline' ? undefined : log.newest
    return [{ ...log, meter, newest, isIncomplete: true }, mode]
  })

const timeOf = ({ timestamp }: RawMeterRecord) => parseReadingTime(timestamp)

interface NewRecords {
  newRecords: RawMeterRecord[]
  /**
   * By how many milliseconds the phone now reads the times of the same records later than at the last read. 0, unless the person
   * has travelled to another time zone (`timesWhenReadAgain`).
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
 * Stores the new records of a read until they are sent. `records` is what the meter has returned, beginning with the newest.
 * Resolves to:
 *
 * - `batch`: the new records. They are reserved for the caller, who has to send them or call `releaseBatches`.
 * - `hasReturnedOld`: whether the meter was asked for new records only, and has also returned old ones.
 */
export const storeNewRecords = (owner: string, records: RawMeterRecord[], mode: ReadMode) =>
  updateLog(owner, async log => {
    if (mode === 'baseline') {
      const newest = records[0] ?? 'none'
      return [
        { ...afterSuccessfulRead(log), newest },
        { batch: createBatch([]), hasReturnedOld: false },
      ]
    }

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
