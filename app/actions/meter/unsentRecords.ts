import { type RawMeterRecord } from '@zelto/platform/bloodMeter'
import { changeLog, type UnsentRecords } from './meterLog'

/**
 * The ids of entries that some code is about to send. Other code leaves these alone: a sync and the regular tries may send at
 * the same time, and nothing may arrive twice.
 */
const reserved = new Set<string>()
let count = 0

/** Makes an entry that is reserved for the caller, who has to `release` it in the end. */
export const newEntry = (records: RawMeterRecord[]): UnsentRecords => {
  const id = `${Date.now()}-${++count}`
  reserved.add(id)
  return { id, records }
}

/** For the developers' screen, which makes records up: keeps them until they are sent, reserved for the caller. */
export const keepMadeUp = (owner: string, records: RawMeterRecord[]) =>
  changeLog(owner, log => {
    const entry = { ...newEntry(records), isMadeUp: true }
    return [{ ...log, unsent: [...log.unsent, entry] }, entry]
  })

export const hasUnsent = (owner: string) => changeLog(owner, log => [log, log.unsent.length > 0])

/** Gives all that is unsent and that nobody else is about to send, and reserves it for the caller. */
export const reserveUnsent = (owner: string) =>
  changeLog(owner, log => {
    const entries = log.unsent.filter(({ id }) => !reserved.has(id))
    entries.forEach(({ id }) => reserved.add(id))
    return [log, entries]
  })

/** The caller is done with these entries. Whichever are still unsent are left to the next try. */
export const release = (entries: UnsentRecords[]) => entries.forEach(({ id }) => reserved.delete(id))

/** The back end has these records, or will never take them. */
export const removeSent = (owner: string, sent: UnsentRecords) =>
  changeLog(owner, log => [{ ...log, unsent: log.unsent.filter(({ id }) => id !== sent.id) }, undefined])
