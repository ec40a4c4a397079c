import { DeviceManager } from '@zelto/platform/bloodMeter'
import { isIOS } from '@zelto/platform/name'
import { type AsyncAction } from '../../store/actions'
import {
  zeltoMeterConnected,
  zeltoMeterDeviceDiscovered,
  zeltoMeterRecordsLimitOver,
  zeltoMeterRecordsLimitUnder,
} from '../../store/creators/zeltoMeter'
import { selectUserId } from '../../store/slices/user'
import {
  selectIsZeltoMeterDeleting,
  selectIsZeltoMeterSyncing,
  selectZeltoMeterPairedDeviceIdentifier,
} from '../../store/slices/zeltoMeter'
import { askMeter } from './askMeter'
import { beginReadBeforeReset } from './meterLogEvents'
import { type MeterOperation } from './meterOperation'
import { readMeter } from './readMeter'
import { openLimitWarning, shouldWarnOfLimit } from './recordsLimit'
import { sendMeterRecords } from './sendMeterRecords'
import { syncRecords } from './syncRecords'

// The open modal asks for the deletion whenever the store says that the meter holds too many records, also for a reset.
const askToDeleteRecords = zeltoMeterRecordsLimitOver
// During a pairing, the modal goes on to the serial number once the store says that the meter doesn't hold too many.
const askToConfirmSerialNumber = zeltoMeterRecordsLimitUnder

/** Reads what was measured since the last sync, because the reset would delete it. Doesn't wait until it is sent. */
const readBeforeReset =
  (operation: MeterOperation): AsyncAction<Promise<void>> =>
  async (dispatch, getState) => {
    const state = getState()
    const owner = String(selectUserId(state))
    const mayRead = await beginReadBeforeReset(owner, selectZeltoMeterPairedDeviceIdentifier(state))
    if (!mayRead) return
    const { batch } = await dispatch(readMeter(operation))
    void dispatch(sendMeterRecords(owner, { justRead: batch }))
  }

/**
 * Goes on with the running operation once the meter has connected:
 *
 * | operation                       | the meter is asked for its                | then                                             |
 * | ------------------------------- | ----------------------------------------- | ------------------------------------------------ |
 * | reset                           | serial number, records                    | the open modal asks to delete the records        |
 * | pairing                         | serial number, number of records          | the open modal asks to confirm the serial number |
 * | sync                            | serial number, number of records, records | the records are sent                             |
 * | pairing or sync of a full meter | serial number, number of records          | a modal asks to delete the records               |
 */
export const onMeterConnected =
  (operation: MeterOperation, connectedIdentifier: string): AsyncAction<Promise<void>> =>
  async (dispatch, getState) => {
    const connectedAt = Date.now()
    dispatch(zeltoMeterDeviceDiscovered(connectedIdentifier))
    const serialNumberRead = askMeter(operation, 'serialNumber')
    // Otherwise an iPhone would go on searching for meters.
    if (isIOS()) DeviceManager.stopConnecting()
    const { serialNumber = '', deviceIdentifier = '' } = await serialNumberRead
    dispatch(zeltoMeterConnected(serialNumber, deviceIdentifier))

    if (selectIsZeltoMeterDeleting(getState())) {
      await dispatch(readBeforeReset(operation))
      // The person may have left the screen while the records were stored. `askMeter` only notices that while it waits.
      if (!operation.isEnding) dispatch(askToDeleteRecords())
      return
    }

    const { recordsCount = 0 } = await askMeter(operation, 'recordsCount')
    const state = getState()
    const isSyncing = selectIsZeltoMeterSyncing(state)

    if (shouldWarnOfLimit(recordsCount, state)) {
      dispatch(askToDeleteRecords())
      if (isSyncing) openLimitWarning()
      return
    }
    if (isSyncing) await dispatch(syncRecords(operation, { connectedAt, recordsCount }))
    else dispatch(askToConfirmSerialNumber())
  }
