import { type RawMeterRecord } from '@zelto/platform/bloodMeter'
import { createPersonalItem } from '../../storage/createPersonalItem'
import { encryptedFlags, getEncryptedItem } from '../../storage/encryptedItems'

/** When a record was measured (`findRecordTimes`). */
export interface RecordTime {
  measuredAt: number
  isTimeGuessed: boolean
}

/** The new records of one read of the meter, until they are sent to the back end. Stored on the phone as part of the log. */
export interface UnsentBatch {
  id: string
  records: RawMeterRecord[]
  /** Of each record. Batches of earlier versions don't have them. */
  times?: RecordTime[]
  /** Whether a developer has made the records up (`TestZeltoMeterScreen`). */
  isMadeUp?: boolean
}

/**
 * What the phone stores about the records of a person's meter: those that still have to be sent, and how to tell at the next
 * read which ones are new. All times are in milliseconds since the epoch. Phones have stored logs with these names of fields,
 * so the names have to stay.
 */
export interface MeterLog {
  unsent: UnsentBatch[]
  /** The identifier of the meter that was read last. Logs of earlier versions don't have it. */
  meter?: string
  /**
   * Where the new records begin at the next read:
   *
   * - a record: the newest one of the last read. All after it are new.
   * - 'none': the meter had no records, so all are new.
   * - undefined: nobody knows which records on the meter are this person's. `beginRead` decides what counts as new then.
   */
  newest?: RawMeterRecord | 'none'
  /** When the meter was last read. Logs of earlier versions don't have it. */
  lastReadAt?: number
  /**
   * Whether new records may have got lost between the meter and the phone. The meter returns each record as new only once, so
   * the next read has to ask for all records.
   */
  isIncomplete?: boolean
  /** The periods in which the meter wasn't paired with this person. Records of these times may be somebody else's. */
  away?: { from: number; until?: number }[]
  /** The meter that couldn't be read before a reset (`readBeforeReset`), once for each time. A successful read or a reset removes all. */
  failedReads?: string[]
}

/** Returns the log without the notes for the next read. To be used once a read has worked. */
export const afterSuccessfulRead = (log: MeterLog): MeterLog => ({
  ...log,
  isIncomplete: false,
  failedReads: undefined,
  away: [],
})

/** Whether the meter wasn't paired with this person at that time. */
export const wasAway = ({ away = [] }: MeterLog, time: number) =>
  away.some(({ from, until = Infinity }) => time > from && time <= until)

const { offlineMeterSync, latestReadingSynced } = encryptedFlags

/** Earlier versions stored the unsent records as a list, and the newest record as another item. */
const readLog = async (owner: string | number): Promise<MeterLog> => {
  const stored = await getEncryptedItem<MeterLog | RawMeterRecord[]>(offlineMeterSync, owner)
  if (stored && !Array.isArray(stored)) return stored
  return {
    unsent: stored?.length ? [{ id: 'earlier', records: stored }] : [],
    newest: await getEncryptedItem(latestReadingSynced, owner),
  }
}

/**
 * Changes a person's log. The callback gets the latest log, and returns the new one together with a result for the caller. The
 * whole log is written at once, so nothing gets lost if the app ends at any moment. Never rejects, unless the callback does.
 */
export const { changeWithResult: updateLog } = createPersonalItem(offlineMeterSync, readLog)

/** Whether this meter couldn't be read before the last two resets. After a single one it may only have been out of reach. */
export const isUnreadable = (owner: string, meter: string) =>
  updateLog(owner, log => [log, (log.failedReads ?? []).filter(each => each === meter).length > 1])
