import { type RawMeterRecord } from '@zelto/platform/bloodMeter'
import { timeInThisZone } from './meterClock'
import { afterRead, changeLog, type MeterLog, wasAway } from './meterLog'
import { parseReadingTime } from './meterReadings'
import { newEntry } from './unsentRecords'

/**
 * How a meter is read.
 *
 * | read  | when                                                 | asked for | kept                |
 * | ----- | ---------------------------------------------------- | --------- | ------------------- |
 * | first | nobody knows where this person's readings begin      | all       | only where to begin |
 * | all   | what the meter has given last may never have arrived | all       | what is new         |
 * | new   | otherwise                                            | new ones  | what is new         |
 */
export type MeterRead = 'first' | 'all' | 'new'

/**
 * Has to be called before the meter is asked for its records. `wasSynced` says that this meter was synced before: the log of
 * earlier versions doesn't tell.
 */
export const beginRead = (owner: string, meter: string, wasSynced = false) =>
  changeLog(owner, (log): [MeterLog, MeterRead] => {
    // Until the records are kept, they may get lost.
    const begun = { ...log, meter, isIncomplete: true }
    const isKnown = wasSynced || (log.meter === meter && log.newest)
    if (!isKnown) return [{ ...begun, newest: undefined }, 'first']
    return [begun, log.isIncomplete && log.newest ? 'all' : 'new']
  })

const timeOf = ({ timestamp }: RawMeterRecord) => parseReadingTime(timestamp)

/**
 * Finds the newest record of the last read among these, and gives those that came after it. After a journey the meter may
 * give it another time (`timeInThisZone`): `movedBy` tells by how many milliseconds. All others are moved as much.
 */
const newOf = async (records: RawMeterRecord[], newest: MeterLog['newest'], read: MeterRead) => {
  if (!newest || newest === 'none') return { added: records, movedBy: 0 }
  const times = [timeOf(newest), await timeInThisZone(timeOf(newest))]
  const position = records.findIndex(
    record => times.includes(timeOf(record)) && record.value.value === newest.value.value,
  )
  const found = records[position]
  if (found) return { added: records.slice(0, position), movedBy: timeOf(found) - timeOf(newest) }

  // The meter was emptied since then. What it calls new is new, even if its clock was set back.
  const added = read === 'new' ? records : records.filter(record => timeOf(record) > Math.min(...times))
  return { added, movedBy: 0 }
}

/**
 * Keeps what is new of the records that the meter has given, until it is sent. The newest record comes first. Gives
 *
 * - `entry`: what is new. Nobody else sends it until the caller releases it.
 * - `hasRepeated`: whether the meter has given something as new that an earlier read had brought.
 */
export const keepRecords = (owner: string, records: RawMeterRecord[], read: MeterRead) =>
  changeLog(owner, async log => {
    if (read === 'first')
      return [
        { ...afterRead(log), newest: records[0] ?? 'none' },
        { entry: newEntry([]), hasRepeated: false },
      ]

    const { added, movedBy } = await newOf(records, log.newest, read)
    // What was measured while the meter was away is somebody else's.
    const entry = newEntry(added.filter(record => !wasAway(log, timeOf(record) - movedBy)))
    const unsent = entry.records.length ? [...log.unsent, entry] : log.unsent
    return [
      { ...afterRead(log), unsent, newest: added[0] ?? log.newest },
      { entry, hasRepeated: read === 'new' && added.length < records.length },
    ]
  })
