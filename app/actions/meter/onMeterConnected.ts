import { DeviceManager } from '@zelto/platform/bloodMeter'
import { isIOS } from '@zelto/platform/name'
import { openModalIds } from '@zelto/platform/navigation'
import { navigateToZeltoMeterConnectingModal } from '../../navigation/modals'
import { whenNoWindowIsOpen } from '../../navigation/openWindows'
import { ZELTO_METER_CONNECTING_MODAL_ID } from '../../navigation/screenIds'
import { type AsyncAction } from '../../store/actions'
import {
  zeltoMeterConnected,
  zeltoMeterDeviceDiscovered,
  zeltoMeterRecordsLimitOver,
  zeltoMeterRecordsLimitUnder,
} from '../../store/creators/zeltoMeter'
import { currentStore } from '../../store/currentStore'
import { type RootState } from '../../store/rootReducer'
import { selectUserId } from '../../store/slices/user'
import {
  selectIsZeltoMeterDeleting,
  selectIsZeltoMeterRecordsOverLimit,
  selectIsZeltoMeterSyncing,
  selectLastLimitWarningDate,
  selectTestingRecordsLimit,
  selectZeltoMeterPairedDeviceIdentifier,
} from '../../store/slices/zeltoMeter'
import { askMeter } from './askMeter'
import { beginReadBeforeReset } from './meterLog'
import { type MeterOperation } from './meterOperation'
import { readMeter } from './readMeter'
import { sendMeterRecords } from './sendMeterRecords'
import { syncRecords } from './syncRecords'

const SYNC_RECORDS_LIMIT = isIOS() ? 500 : 950
const PAIRING_RECORDS_LIMIT = 300
const DAY_MS = 86_400_000

/** Whether to ask the person to delete the meter's records, because it has too many. They are asked at most once a day. */
const shouldWarnOfLimit = (recordsCount: number, state: RootState) => {
  if (selectTestingRecordsLimit(state)) return true
  const limit = selectIsZeltoMeterSyncing(state) ? SYNC_RECORDS_LIMIT : PAIRING_RECORDS_LIMIT
  const lastWarning = Date.parse(selectLastLimitWarningDate(state)) || 0
  return recordsCount >= limit && Date.now() - lastWarning > DAY_MS
}

/**
 * Makes the open modal ask the person whether the meter's records may be deleted. The action is named after the usual reason: the
 * meter has too many records. A reset always asks.
 */
const askToDeleteRecords = zeltoMeterRecordsLimitOver

/** By the time that no window is open, the sync that has found the full meter may have ended. Then nothing opens. */
const openLimitWarning = () => {
  if (selectIsZeltoMeterRecordsOverLimit(currentStore().getState()))
    void navigateToZeltoMeterConnectingModal({ operation: 'sync' })
}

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
 * | operation                       | the meter is asked for its                | then                                                    |
 * | ------------------------------- | ----------------------------------------- | ------------------------------------------------------- |
 * | reset                           | serial number, records                    | the person confirms that the records may be deleted     |
 * | pairing                         | serial number, number of records          | the person confirms the serial number (`finishPairing`) |
 * | sync                            | serial number, number of records, records | the records are sent (`syncRecords`)                    |
 * | pairing or sync of a full meter | serial number, number of records          | the person is asked to delete the records               |
 *
 * In the last case the records aren't read. The modal asks the person to type in their latest readings before they delete them.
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
      if (!operation.isEnding) dispatch(askToDeleteRecords())
      return
    }

    const { recordsCount = 0 } = await askMeter(operation, 'recordsCount')
    const state = getState()
    const isSyncing = selectIsZeltoMeterSyncing(state)

    if (shouldWarnOfLimit(recordsCount, state)) {
      dispatch(askToDeleteRecords())
      // If the modal for a pairing or a sync is open, it shows the warning itself.
      const isModalOpen = openModalIds().includes(ZELTO_METER_CONNECTING_MODAL_ID)
      if (isSyncing && !isModalOpen) whenNoWindowIsOpen(openLimitWarning)
      return
    }
    if (isSyncing) await dispatch(syncRecords(operation, { connectedAt, recordsCount }))
    // The modal for the pairing waits for this.
    else dispatch(zeltoMeterRecordsLimitUnder())
  }
