import { type RawMeterRecord } from '@zelto/platform/bloodMeter'
import { getTimezoneOffsetDifference } from './meterClock'
import { changeLog, type MeterLog } from './meterLog'
import { isInMilliseconds, parseReadingTime } from './meterReadings'
import { newEntry } from './unsentRecords'

/**
 * How a meter is read.
 *
 * | read  | when                                                 | asked for | kept              |
 * | ----- | ---------------------------------------------------- | --------- | ----------------- |
 * | first | nobody knows where this person's readings begin      | all       | only where to begin |
 * | all   | what the meter has given last may never have arrived | all       | what is new       |
 * | new   | else                                                 | new ones  | what is new       |
 */
export type MeterRead = 'first' | 'all' | 'new'

/**
 * Call it before the meter is asked for its records. `wasSynced` says that this meter was synced before, which earlier
 * versions didn't keep in the log.
 */
export const beginRead = (owner: string, meter: string, wasSynced = false) =>
  changeLog(owner, (log): [MeterLog, MeterRead] => {
    // From here until the records are kept, an end of the app or of the connection may lose them.
    const begun = { ...log, meter, isIncomplete: true }
    const isKnown = wasSynced || (log.meter === meter && log.newest)
    if (!isKnown) return [{ ...begun, newest: undefined }, 'first']
    return [begun, log.isIncomplete && log.newest ? 'all' : 'new']
  })

/**
 * Leaves out what an earlier read has brought. The newest record comes first. Also gives by how many milliseconds the meter has
 * moved the times of its records.
 */
const newOf = async (records: RawMeterRecord[], newest: MeterLog['newest'], read: MeterRead) => {
  if (!newest || newest === 'none') return { added: records, movedBy: 0 }
  const { timestamp, value } = newest
  const difference = await getTimezoneOffsetDifference(timestamp)
  // Some meters move the times of their records when their clock is set to another time zone.
  const times = [timestamp, timestamp - difference * (isInMilliseconds(timestamp) ? 1000 : 1)]
  const position = records.findIndex(
    record => times.includes(record.timestamp) && record.value.value === value.value,
  )
  const found = records[position]
  if (found) {
    const movedBy = parseReadingTime(found.timestamp) - parseReadingTime(timestamp)
    return { added: records.slice(0, position), movedBy }
  }
  // The meter was emptied since then, or its clock was set back. What it calls new is new.
  const added = read === 'new' ? records : records.filter(record => record.timestamp > Math.min(...times))
  return { added, movedBy: 0 }
}

/**
 * Keeps what is new of the records that the meter has given, the newest first, until it is sent. Gives the entry, which is
 * reserved for the caller, and whether the meter has given something as new that an earlier read had brought.
 */
export const keepRecords = (owner: string, records: RawMeterRecord[], read: MeterRead) =>
  changeLog(owner, async ({ unsent, newest, meter, away = [] }) => {
    // The log goes on without all else that it had: it was about the time before this read.
    if (read === 'first')
      return [
        { unsent, newest: records[0] ?? 'none', meter },
        { entry: newEntry([]), hasRepeated: false },
      ]
    const { added, movedBy } = await newOf(records, newest, read)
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
