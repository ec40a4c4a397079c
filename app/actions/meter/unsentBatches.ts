// The records of the meter that still have to be sent, in batches of one read each.
//
// A sync and the regular retries may run at the same time. So whoever is about to send a batch reserves it, and nothing is sent
// twice. Reservations are only kept in memory: after a restart of the app, all batches are free.

import { type RawMeterRecord } from '@zelto/platform/bloodMeter'
import { type UnsentBatch, updateLog } from './meterLog'

const reservedIds = new Set<string>()
let batchCount = 0
const releaseListeners = new Set<() => void>()

/** Creates a batch that is reserved for the caller. */
export const createBatch = (records: RawMeterRecord[]): UnsentBatch => {
  const id = `${Date.now()}-${++batchCount}`
  reservedIds.add(id)
  return { id, records }
}

/** Stores records that a developer has made up, as a batch that is reserved for the caller. */
export const storeMadeUpRecords = (owner: string, records: RawMeterRecord[]) =>
  updateLog(owner, log => {
    const batch = { ...createBatch(records), isMadeUp: true }
    return [{ ...log, unsent: [...log.unsent, batch] }, batch]
  })

export const hasUnsentBatches = (owner: string) => updateLog(owner, log => [log, log.unsent.length > 0])

/** Returns all unsent batches that nobody else has reserved, and reserves them for the caller. */
export const reserveUnsentBatches = (owner: string) =>
  updateLog(owner, log => {
    const freeBatches = log.unsent.filter(({ id }) => !reservedIds.has(id))
    for (const { id } of freeBatches) reservedIds.add(id)
    return [log, freeBatches]
  })

/** Ends the caller's reservations. Batches that are still unsent can then be reserved again, by the next retry. */
export const releaseBatches = (batches: UnsentBatch[]) => {
  for (const { id } of batches) reservedIds.delete(id)
  releaseListeners.forEach(listener => listener())
}

/** Calls the listener whenever `releaseBatches` may have left something unsent, until the returned function is called. */
export const onBatchesReleased = (listener: () => void) => {
  releaseListeners.add(listener)
  return () => void releaseListeners.delete(listener)
}

/** Deletes a batch that the back end has accepted or refused. */
export const removeBatch = (owner: string, batch: UnsentBatch) =>
  updateLog(owner, log => [{ ...log, unsent: log.unsent.filter(({ id }) => id !== batch.id) }, undefined])
