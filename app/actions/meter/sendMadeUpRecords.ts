import { type RawMeterRecord } from '@zelto/platform/bloodMeter'
import { type AsyncAction } from '../../store/actions'
import { selectUserId } from '../../store/slices/user'
import { noteValues } from '../readings/showGuidance'
import { valuesOf } from './meterReadings'
import { sendMeterRecords } from './sendMeterRecords'
import { storeMadeUpRecords } from './unsentBatches'

/**
 * Sends records that a developer has made up, and shows the result, as if a sync had just read them from the meter. Only the
 * developers' screen uses this (`TestZeltoMeterScreen`); real syncs end with `sendMeterRecords`.
 */
export const zeltoMeterSyncSuccess =
  (records: RawMeterRecord[], isManual = false): AsyncAction<Promise<void>> =>
  async (dispatch, getState) => {
    const owner = String(selectUserId(getState()))
    const batch = await storeMadeUpRecords(owner, records)
    noteValues(owner, valuesOf(batch))
    await dispatch(sendMeterRecords(owner, { justRead: batch, isManual }))
  }
