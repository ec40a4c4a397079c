import { type AsyncAction } from '../../store/actions'
import { selectUserId } from '../../store/slices/user'
import { selectDateSynced, selectZeltoMeterPairedDeviceIdentifier } from '../../store/slices/zeltoMeter'
import { noteValues } from '../readings/showGuidance'
import { askMeter, askMeterIfPossible } from './askMeter'
import { zeltoMeterSynced } from './meterDates'
import { type UnsentBatch } from './meterLog'
import { type MeterOperation } from './meterOperation'
import { valuesOf } from './meterReadings'
import { storeNewRecords } from './newRecords'
import { beginRead, READ_COMMANDS } from './readMode'

export interface MeterReadResult {
  owner: string
  /** The new records, which are stored on the phone. The caller has to send them, or to call `releaseBatches`. */
  batch: UnsentBatch
  /** How many records the meter has returned, including old ones. */
  count: number
  /** Whether the meter was asked for new records only, and has also returned old ones. */
  hasReturnedOld: boolean
}

/** Says that an optional read has failed. The operation goes on. */
export class OptionalReadFailed extends Error {}

/**
 * Reads the new records of the paired meter, and stores them on the phone until they are sent.
 *
 * The meter returns each record as new only once. If the read is interrupted, for example because the app ends, the next one
 * asks for all records: `beginRead` notes that some may be missing, until `storeNewRecords` has stored them.
 *
 * If the meter fails, the operation ends, unless `isOptional` is set: then this only rejects with `OptionalReadFailed`.
 */
export const readMeter =
  (operation: MeterOperation, { isOptional = false } = {}): AsyncAction<Promise<MeterReadResult>> =>
  async (dispatch, getState) => {
    const state = getState()
    const owner = String(selectUserId(state))
    const meter = selectZeltoMeterPairedDeviceIdentifier(state)
    // The store forgets the date of the last sync when another meter is paired.
    const isFirstSync = selectDateSynced(state) === ''

    const mode = await beginRead(owner, meter, isFirstSync ? 'firstSync' : 'laterSync')
    const ask = isOptional ? askMeterIfPossible : askMeter
    const response = await ask(operation, READ_COMMANDS[mode])
    if (response === 'none') throw new OptionalReadFailed()
    const { records = [] } = response
    operation.isRead = true
    // After all later syncs, `showAcceptedReadings` updates the date.
    if (isFirstSync) void dispatch(zeltoMeterSynced())
    const stored = await storeNewRecords(owner, records, mode)
    // At once, because the records may be sent much later.
    noteValues(owner, valuesOf(stored.batch))
    return { owner, count: records.length, ...stored }
  }
