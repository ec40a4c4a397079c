import { type RawMeterRecord } from '@zelto/platform/bloodMeter'
import { createPersonalItem } from '../../storage/createPersonalItem'
import { encryptedFlags, getEncryptedItem } from '../../storage/encryptedItems'

/** What one read of the meter has brought, until the back end has it. */
export interface UnsentRecords {
  id: string
  records: RawMeterRecord[]
  /** By the developers' screen. */
  isMadeUp?: boolean
}

/** All that the phone keeps of what a person's meter has given. Times are in milliseconds since the epoch. */
export interface MeterLog {
  unsent: UnsentRecords[]
  /** The meter that was read last. Earlier versions didn't keep it. */
  meter?: string
  /**
   * The newest record of the last read, or 'none' if the meter was empty: what follows is new. Absent as long as nobody
   * knows where this person's readings begin.
   */
  newest?: RawMeterRecord | 'none'

  // The other fields are for the next read. As soon as one has worked, `afterRead` clears them.

  /** The meter may have given new records that never arrived here. It gives them only once, so all have to be read. */
  isIncomplete?: boolean
  /** The meter that was to be read before a reset. As long as this stands here, that read hasn't worked. */
  unreadable?: string
  /** When the meter wasn't this person's: what it has measured then is somebody else's. */
  away?: { from: number; until?: number }[]
}

/** The log once a read has worked. It ends the time away, too: what the meter has given by then was looked through. */
export const afterRead = (log: MeterLog): MeterLog => ({
  ...log,
  isIncomplete: false,
  unreadable: undefined,
  away: [],
})

/** Whether the meter wasn't this person's at that time. */
export const wasAway = ({ away = [] }: MeterLog, time: number) =>
  away.some(({ from, until = Infinity }) => time > from && time <= until)

const { offlineMeterSync, latestReadingSynced } = encryptedFlags

/** Earlier versions kept a bare list of records, and the newest one apart. */
const readLog = async (owner: string | number): Promise<MeterLog> => {
  const stored = await getEncryptedItem<MeterLog | RawMeterRecord[]>(offlineMeterSync, owner)
  if (stored && !Array.isArray(stored)) return stored
  return {
    unsent: stored?.length ? [{ id: 'earlier', records: stored }] : [],
    newest: await getEncryptedItem(latestReadingSynced, owner),
  }
}

/** Changes a person's log in a single write, so that an end of the app at any moment loses nothing. */
export const { changeWithResult: changeLog } = createPersonalItem(offlineMeterSync, readLog)

const note = (owner: string, change: (log: MeterLog) => Partial<MeterLog>) =>
  changeLog(owner, log => [{ ...log, ...change(log) }, undefined])

/** From now on, what the meter measures isn't this person's, until `noteMeterBack`. */
export const noteMeterAway = (owner: string) => {
  const from = Date.now()
  return note(owner, ({ away = [] }) => ({ away: [...away, { from }] }))
}

/** Since then, what the meter measures is this person's again. */
export const noteMeterBack = (owner: string, since: number) =>
  note(owner, ({ away = [] }) => ({ away: away.map(({ from, until = since }) => ({ from, until })) }))

/** Somebody else has paired this person's meter. If it ever comes back, only what is new by then is this person's. */
export const noteMeterTaken = (owner: string, meter: string) =>
  changeLog(owner, log => [log.meter === meter ? { ...log, newest: undefined } : log, undefined])

/** The meter has given its new records to somebody else. */
export const noteIncomplete = (owner: string) => note(owner, () => ({ isIncomplete: true }))

/** The meter has no records any more, so all that follow are new. */
export const noteEmptied = (owner: string, meter: string) => note(owner, () => ({ newest: 'none', meter }))

/**
 * Gives whether to read the meter before it is reset. Only one reset tries that, until a read has worked again: a meter that
 * loses the connection whenever it is read must still be emptied.
 */
export const beginReset = (owner: string, meter: string) =>
  changeLog(owner, log => [{ ...log, unreadable: meter }, log.unreadable !== meter])
