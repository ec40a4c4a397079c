import { DeviceManager } from '@zelto/platform/bloodMeter'
import { isIOS } from '@zelto/platform/name'
import { type AsyncAction } from '../../store/actions'
import {
  setMeterRecordsStatus,
  zeltoMeterConnected,
  zeltoMeterDeviceDiscovered,
  zeltoMeterRecordsLimitOver,
  zeltoMeterRecordsLimitUnder,
} from '../../store/creators/zeltoMeter'
import { ZeltoMeterRecordsStatus } from '../../store/meter'
import { type RootState } from '../../store/rootReducer'
import { selectIsBluetoothEnabled } from '../../store/slices/bluetooth'
import { selectUserId } from '../../store/slices/user'
import {
  selectIsZeltoMeterDeleting,
  selectIsZeltoMeterSyncing,
  selectZeltoMeterError,
  selectZeltoMeterPairedDeviceIdentifier,
} from '../../store/slices/zeltoMeter'
import { askMeter, CommandCancelled, skipOptionalCommand } from './askMeter'
import { disconnectAfterError } from './disconnectMeter'
import { isUnreadable } from './meterLog'
import { updateLogAfterFailedRead } from './meterLogEvents'
import { type MeterOperation } from './meterOperation'
import { OptionalReadFailed, readMeter } from './readMeter'
import { openLimitWarning, shouldWarnOfLimit } from './recordsLimit'
import { reportMeterError } from './reportMeterError'
import { sendMeterRecords } from './sendMeterRecords'
import { syncRecords } from './syncRecords'

// The open modal asks for the deletion whenever the store says that the meter holds too many records, also for a reset.
const askToDeleteRecords = zeltoMeterRecordsLimitOver
// During a pairing, the modal goes on to the serial number once the store says that the meter doesn't hold too many.
const askToConfirmSerialNumber = zeltoMeterRecordsLimitUnder

/** How often the connection may be lost during the read before a reset. The reset no longer depends on the next read. */
const MAX_LOST_READS = 2
/** How long the meter may be silent during the read before a reset. A faulty one may never respond. */
const MAX_SILENCE_MS = { needed: 5 * 60_000, optional: 60_000 }

/** Calls `onSilence` once the meter has been silent for so long, unless the returned function was called before. */
const watchForSilence = (maxSilenceMs: number, onSilence: () => void) => {
  let timer = setTimeout(onSilence, maxSilenceMs)
  // The meter reports its progress, since the records of a full one take some minutes.
  const subscription = DeviceManager.on('commandProgress', () => {
    clearTimeout(timer)
    timer = setTimeout(onSilence, maxSilenceMs)
  })
  return () => {
    subscription.remove()
    clearTimeout(timer)
  }
}

/**
 * Whether a read has ended although the meter may be readable: the person has closed the page, left the app or switched off
 * Bluetooth, or the connection was lost and is back.
 */
const isInterrupted = (thrown: unknown, state: RootState) => {
  // An error of the meter also cancels the command, but is in the store before.
  const hasMeterFailed = selectZeltoMeterError(state) !== '' && selectIsBluetoothEnabled(state)
  return thrown instanceof CommandCancelled && !hasMeterFailed
}

/**
 * Reads what was measured since the last sync, because the reset would delete it. Doesn't wait until it is sent.
 *
 * A meter that can't be read has to be reset all the same. So the reset goes on without the read if that fails for the third time, or
 * if the connection is lost for the third time during this reset. An interrupted read doesn't count as failed: a later reset would
 * delete what it has missed.
 */
const readBeforeReset =
  (operation: MeterOperation): AsyncAction<Promise<void>> =>
  async (dispatch, getState) => {
    const state = getState()
    const owner = String(selectUserId(state))
    const meter = selectZeltoMeterPairedDeviceIdentifier(state)
    const { lostReads = 0 } = operation
    const isOptional = lostReads === MAX_LOST_READS || (await isUnreadable(owner, meter))

    // Counts as lost until the meter has responded.
    if (!isOptional) operation.lostReads = lostReads + 1
    const stopWatching = watchForSilence(MAX_SILENCE_MS[isOptional ? 'optional' : 'needed'], () => {
      reportMeterError('readRecordsError')
      if (isOptional) skipOptionalCommand(operation)
      else void dispatch(disconnectAfterError('readRecordsError'))
    })
    try {
      const { batch } = await dispatch(readMeter(operation, { isOptional }))
      operation.lostReads = 0
      void dispatch(sendMeterRecords(owner, { justRead: batch }))
    } catch (thrown) {
      if (thrown instanceof OptionalReadFailed) return
      if (!isInterrupted(thrown, getState())) await updateLogAfterFailedRead(owner, meter)
      throw thrown
    } finally {
      stopWatching()
    }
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
    // If the connection is back after a loss, the modal may already ask to delete the records. It has to wait for another read:
    // the person may have measured something meanwhile.
    if (selectIsZeltoMeterDeleting(getState()))
      dispatch(setMeterRecordsStatus(ZeltoMeterRecordsStatus.UNREAD))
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
