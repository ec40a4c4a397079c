import { type RawMeterRecord } from '@zelto/platform/bloodMeter'
import { encryptedFlags, getEncryptedItem } from '../../storage/encryptedItems'
import { keptItem } from '../../storage/keptItem'
import { isInMilliseconds, parseReadingTime } from './meterReadings'
import { getTimezoneOffsetDifference } from './timezoneOffset'

/** What one read of the meter has brought, until the back end has it. */
export interface UnsentRecords {
  id: string
  records: RawMeterRecord[]
  /** By the developers' screen. */
  isMadeUp?: boolean
}

/** What a person's syncs have left on the device. */
interface MeterLog {
  unsent: UnsentRecords[]
  /** The newest record that was read: what follows it on the meter is new. Null if the meter had none. */
  latest?: RawMeterRecord | null
  /** The meter that `latest` is from. Earlier versions didn't keep it. */
  meter?: string
  /** When the meter wasn't this person's, in milliseconds: what it has measured then is somebody else's. */
  away?: { from: number; until?: number }[]
  /** The meter was asked for its new records, and gives each only once. */
  isReading?: boolean
}

const { offlineMeterSync, latestReadingSynced } = encryptedFlags

/** Earlier versions kept a bare list of records, and the latest one apart. */
const readLog = async (owner: string | number): Promise<MeterLog> => {
  const stored = await getEncryptedItem<MeterLog | RawMeterRecord[]>(offlineMeterSync, owner)
  if (stored && !Array.isArray(stored)) return stored
  return {
    unsent: stored?.length ? [{ id: 'earlier', records: stored }] : [],
    latest: await getEncryptedItem(latestReadingSynced, owner),
  }
}

const { change: changeLog } = keptItem(offlineMeterSync, readLog)

/** The entries that this run of the app is sending, or is about to send. */
const inHand = new Set<string>()
let count = 0

const newEntry = (records: RawMeterRecord[]): UnsentRecords => {
  const id = `${Date.now()}-${++count}`
  inHand.add(id)
  return { id, records }
}

/** How the records of a meter are read. */
export interface MeterRead {
  /** It isn't known yet which of them are new. */
  isFirst: boolean
  /** The meter has to be asked for all: at the first read, and when what it gave last time has never arrived. */
  isAll: boolean
}

/** To be called before the meter is asked for its records. */
export const beginRead = (owner: string, meter: string, wasSynced = false) =>
  changeLog(owner, (log): [MeterLog, MeterRead] => {
    const isFirst = !wasSynced && (log.meter !== meter || log.latest === undefined)
    const isAll = isFirst || (!!log.isReading && log.latest !== undefined)
    return [
      { ...log, latest: isFirst ? undefined : log.latest, meter, isReading: true },
      { isFirst, isAll },
    ]
  })

/** From now on the meter isn't this person's. They may pair it again. */
export const noteForgotten = (owner: string) => {
  const from = Date.now()
  return changeLog(owner, log => [{ ...log, away: [...(log.away ?? []), { from }] }, undefined])
}

/** The meter has been this person's since then. What it measures right now may bear an earlier second. */
export const noteReturned = (owner: string, since: number) =>
  changeLog(owner, log => {
    const away = log.away?.filter(({ from }) => from < since)
    return [{ ...log, away: away?.map(({ from, until = since }) => ({ from, until })) }, undefined]
  })

/** Somebody else has this meter now. If it comes back, their readings stay out of this person's record. */
export const forgetStart = (owner: string, meter: string) =>
  changeLog(owner, log => [log.meter === meter ? { ...log, latest: undefined } : log, undefined])

/**
 * Leaves out what an earlier read has brought. The newest record comes first. Also gives by how many milliseconds the meter has
 * moved the times of its records.
 */
const newOf = async (records: RawMeterRecord[], latest: MeterLog['latest'], isAll: boolean) => {
  if (!latest) return { added: records, movedBy: 0 }
  const { timestamp, value } = latest
  const difference = await getTimezoneOffsetDifference(timestamp)
  // Some meters move the times of their records when their clock is set to another time zone.
  const times = [timestamp, timestamp - difference * (isInMilliseconds(timestamp) ? 1000 : 1)]
  const position = records.findIndex(
    record => times.includes(record.timestamp) && record.value.value === value.value,
  )
  const found = records[position]
  if (found)
    return {
      added: records.slice(0, position),
      movedBy: parseReadingTime(found.timestamp) - parseReadingTime(timestamp),
    }
  const added = isAll ? records.filter(record => record.timestamp > Math.min(...times)) : records
  return { added, movedBy: 0 }
}

/**
 * Keeps the new ones of the records that the meter has given, the newest first, until they are sent. The first read only
 * notes where to begin. Gives what to send.
 */
export const keepRead = (owner: string, records: RawMeterRecord[], { isAll, isFirst }: MeterRead) =>
  changeLog(owner, async ({ unsent, latest, meter, away = [] }) => {
    if (isFirst)
      return [
        { unsent, latest: records[0] ?? null, meter },
        { entry: newEntry([]), hasOldRecords: false },
      ]
    const { added, movedBy } = await newOf(records, latest, isAll)
    const isOwn = ({ timestamp }: RawMeterRecord) => {
      const time = parseReadingTime(timestamp) - movedBy
      return !away.some(({ from, until = Infinity }) => time > from && time <= until)
    }
    const own = added.filter(isOwn)
    const entry = newEntry(own)
    return [
      { unsent: own.length ? [...unsent, entry] : unsent, latest: added[0] ?? latest, meter },
      { entry, hasOldRecords: added.length < records.length },
    ]
  })

/** The meter has no records any more, so all that follow are new. */
export const noteEmptied = (owner: string, meter: string) =>
  changeLog(owner, log => [{ ...log, latest: null, meter }, undefined])

/** Keeps records that no read has brought until they are sent. */
export const keepMadeUp = (owner: string, records: RawMeterRecord[]) =>
  changeLog(owner, log => {
    const entry = { ...newEntry(records), isMadeUp: true }
    return [{ ...log, unsent: [...log.unsent, entry] }, entry]
  })

export const hasUnsent = (owner: string) => changeLog(owner, log => [log, !!log.unsent.length])

/** What earlier syncs have left, for the caller to send. */
export const takeUnsent = (owner: string) =>
  changeLog(owner, log => {
    const unsent = log.unsent.filter(({ id }) => !inHand.has(id))
    unsent.forEach(({ id }) => inHand.add(id))
    return [log, unsent]
  })

/** The back end has these records, or will never take them. */
export const removeSent = (owner: string, sent: UnsentRecords) =>
  changeLog(owner, log => [{ ...log, unsent: log.unsent.filter(({ id }) => id !== sent.id) }, undefined])

/** Leaves what is still unsent to a later try. */
export const putBack = (entries: UnsentRecords[]) => entries.forEach(({ id }) => inHand.delete(id))
