// Each of these functions stores in a person's log what an event means for the next read of their meter.

import { type MeterLog, updateLog } from './meterLog'

const mergeIntoLog = (owner: string, changesOf: (log: MeterLog) => Partial<MeterLog>) =>
  updateLog(owner, log => [{ ...log, ...changesOf(log) }, undefined])

/** The person has removed the pairing. What the meter measures from now on may be somebody else's. */
export const updateLogAfterUnpairing = (owner: string) => {
  const from = Date.now()
  return mergeIntoLog(owner, ({ away = [] }) => ({ away: [...away, { from }] }))
}

/** The person has paired their meter again. What it has measured since then is theirs. */
export const updateLogAfterPairing = (owner: string, since: number) =>
  mergeIntoLog(owner, ({ away = [] }) => ({
    away: away.map(({ from, until = since }) => ({ from, until })),
  }))

/** Somebody else has paired this person's meter. If the person pairs it again, only what it measures from then on is theirs. */
export const updateLogAfterPairingByOther = (owner: string, meter: string) =>
  updateLog(owner, log => [log.meter === meter ? { ...log, newest: undefined } : log, undefined])

/** The meter was read for somebody else, who got the new records. */
export const updateLogAfterReadByOther = (owner: string) =>
  mergeIntoLog(owner, () => ({ isIncomplete: true }))

/** All records on the meter were deleted. */
export const updateLogAfterDeletion = (owner: string, meter: string) =>
  mergeIntoLog(owner, () => ({ newest: 'none', meter, failedReads: undefined }))

/** The meter couldn't be read before a reset. */
export const updateLogAfterFailedRead = (owner: string, meter: string) =>
  mergeIntoLog(owner, ({ failedReads = [] }) => ({ failedReads: [...failedReads, meter] }))
