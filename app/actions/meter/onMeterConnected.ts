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
import { beginReset } from './meterLog'
import { type MeterUse } from './meterUse'
import { readMeter } from './readMeter'
import { sendMeterRecords } from './sendMeterRecords'
import { syncRecords } from './syncRecords'

const SYNC_RECORDS_LIMIT = isIOS() ? 500 : 950
const PAIRING_RECORDS_LIMIT = 300
const LIMIT_WARNING_INTERVAL_MS = 86_400_000

/** The page that is open for the meter then asks whether to delete the records. */
const askToDelete = zeltoMeterRecordsLimitOver

/** Whether the person is asked to empty the meter. That happens once a day at most. */
const isTooFull = (recordsCount: number, state: RootState) => {
  if (selectTestingRecordsLimit(state)) return true
  const limit = selectIsZeltoMeterSyncing(state) ? SYNC_RECORDS_LIMIT : PAIRING_RECORDS_LIMIT
  const lastWarning = Date.parse(selectLastLimitWarningDate(state)) || 0
  return recordsCount >= limit && Date.now() - lastWarning > LIMIT_WARNING_INTERVAL_MS
}

/** Opens the page that helps to empty the meter, unless that sync has ended meanwhile. */
const openFullMeter = () => {
  if (selectIsZeltoMeterRecordsOverLimit(currentStore().getState()))
    void navigateToZeltoMeterConnectingModal({ operation: 'sync' })
}

/**
 * Keeps and sends what was measured since the last sync, which the reset would delete. The reset doesn't wait until it is
 * sent.
 */
const readBeforeReset =
  (use: MeterUse): AsyncAction<Promise<void>> =>
  async (dispatch, getState) => {
    const state = getState()
    const owner = String(selectUserId(state))
    const shouldRead = await beginReset(owner, selectZeltoMeterPairedDeviceIdentifier(state))
    if (!shouldRead) return
    const { entry } = await dispatch(readMeter(use))
    void dispatch(sendMeterRecords(owner, entry))
  }

/**
 * Talks to the meter that has just connected:
 *
 * | it connects for               | it is asked for        | then                                             |
 * | ----------------------------- | ---------------------- | ------------------------------------------------ |
 * | a reset                       | number, records        | the person is asked whether to delete them       |
 * | a pairing                     | number, count          | the person confirms the number (`finishPairing`) |
 * | a sync                        | number, count, records | they are sent, and the clock of the meter is set |
 * | a pairing or a sync, too full | number, count          | the person is asked to empty it                  |
 *
 * A meter that is too full isn't read before it is emptied: the page has people type in their last readings first.
 */
export const onMeterConnected =
  (use: MeterUse, connectedIdentifier: string): AsyncAction<Promise<void>> =>
  async (dispatch, getState) => {
    const connectedAt = Date.now()
    dispatch(zeltoMeterDeviceDiscovered(connectedIdentifier))
    const numberRead = askMeter(use, 'serialNumber')
    // An iPhone goes on searching until it is told to stop.
    if (isIOS()) DeviceManager.stopConnecting()
    const { serialNumber = '', deviceIdentifier = '' } = await numberRead
    dispatch(zeltoMeterConnected(serialNumber, deviceIdentifier))

    if (selectIsZeltoMeterDeleting(getState())) {
      await dispatch(readBeforeReset(use))
      if (!use.isEnding) dispatch(askToDelete())
      return
    }

    const { recordsCount = 0 } = await askMeter(use, 'recordsCount')
    const state = getState()
    const isSyncing = selectIsZeltoMeterSyncing(state)
    if (isTooFull(recordsCount, state)) {
      dispatch(askToDelete())
      // Whoever has the page of the sync open is asked there.
      const isPageOpen = openModalIds().includes(ZELTO_METER_CONNECTING_MODAL_ID)
      if (isSyncing && !isPageOpen) whenNoWindowIsOpen(openFullMeter)
    } else if (isSyncing) await dispatch(syncRecords(use, { connectedAt, recordsCount }))
    else dispatch(zeltoMeterRecordsLimitUnder())
  }
