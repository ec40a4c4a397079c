import { type RawMeterRecord } from '@zelto/platform/bloodMeter'
import { movedTimestamp } from './meterClock'
import { changeLog, type MeterLog } from './meterLog'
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

/**
 * Leaves out what an earlier read has brought: all from the newest record of that read on. Also gives by how many
 * milliseconds the meter has moved the times of its records since then.
 */
const newOf = async (records: RawMeterRecord[], newest: MeterLog['newest'], read: MeterRead) => {
  if (!newest || newest === 'none') return { added: records, movedBy: 0 }
  const { timestamp, value } = newest
  const times = [timestamp, await movedTimestamp(timestamp)]
  const position = records.findIndex(
    record => times.includes(record.timestamp) && record.value.value === value.value,
  )
  const found = records[position]
  if (found) {
    const movedBy = parseReadingTime(found.timestamp) - parseReadingTime(timestamp)
    return { added: records.slice(0, position), movedBy }
  }
  // The meter was emptied since then. What it calls new is new, even if its clock was set back.
  const added = read === 'new' ? records : records.filter(record => record.timestamp > Math.min(...times))
  return { added, movedBy: 0 }
}

/**
 * Keeps what is new of the records that the meter has given, the newest first, until it is sent. Gives the entry, which
 * nobody else sends until the caller releases it, and whether the meter has given something as new that an earlier read had
 * brought.
 */
export const keepRecords = (owner: string, records: RawMeterRecord[], read: MeterRead) =>
  changeLog(owner, async ({ unsent, newest, meter, away = [] }) => {
    // Only these fields of the log stay. The others say what to do at the next read, which was this one.
    if (read === 'first')
      return [
        { unsent, newest: records[0] ?? 'none', meter },
        { entry: newEntry([]), hasRepeated: false },
      ]
    const { added, movedBy } = await newOf(records, newest, read)
    // While the meter was away, somebody else may have measured with it.
    const isOwn = ({ timestamp }: RawMeterRecord) => {
      const time = parseReadingTime(timestamp) - movedBy
      return !away.some(({ from, until = Infinity }) => time > from && time <= until)
    }
    const entry = newEntry(added.filter(isOwn))
    return [
      { unsent: entry.records.length ? [...unsent, entry] : unsent, newest: added[0] ?? newest, meter },
      { entry, hasRepeated: read === 'new' && added.length < records.length },
    ]
  })
