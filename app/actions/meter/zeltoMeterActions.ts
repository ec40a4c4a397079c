// Starts an operation with the blood meter by searching for it, or abandons the meter. As soon as the meter has connected,
// `onMeterConnected` goes on.

import { DeviceManager } from '@zelto/platform/bloodMeter'
import { openModalIds } from '@zelto/platform/navigation'
import { ZELTO_METER_CONNECTING_MODAL_ID } from '../../navigation/screenIds'
import { type AsyncAction } from '../../store/actions'
import { startMeterAction } from '../../store/creators/zeltoMeter'
import { ZeltoMeterStatus } from '../../store/meter'
import {
  selectIsZeltoMeterConnected,
  selectIsZeltoMeterSyncing,
  selectZeltoMeterDiscoveredDeviceIdentifier,
  selectZeltoMeterPairedDeviceIdentifier,
  selectZeltoMeterStatus,
} from '../../store/slices/zeltoMeter'
import { disconnectAfterError, disconnectMeter } from './disconnectMeter'
import { acquireMeter, type MeterOperation, releaseMeter } from './meterOperation'
import { reportMeterError } from './reportMeterError'

/** The limit of a single attempt to connect, which the phone's Bluetooth module gets. */
const CONNECTING_MS = 10_000
/**
 * The limit of the whole search, until the meter has sent its serial number. What follows may take longer, since a full meter needs
 * minutes to return its records.
 */
const SEARCH_MS = 30_000

/** Cancels the searches for the meter that are waiting for a running operation to end. */
let waitingSearches = new AbortController()

/**
 * Ends the operation if no meter was found, or if it hasn't sent its serial number. Some phones never report that. At a pairing, a
 * meter that was found is enough: the person may still have to allow the connection.
 */
const endFailedSearch =
  (operation: MeterOperation, isManual: boolean): AsyncAction =>
  (dispatch, getState) => {
    const state = getState()
    const isPairing = selectZeltoMeterStatus(state) === ZeltoMeterStatus.PAIRING
    const isFound = isPairing
      ? !!selectZeltoMeterDiscoveredDeviceIdentifier(state)
      : selectIsZeltoMeterConnected(state)
    if (operation.isEnding || isFound) return

    // The app syncs automatically each time that it is opened, and the meter is often off then. So this is only reported if the
    // person is waiting for the sync, also if they have opened the modal after its start.
    const isAwaited = isManual || openModalIds().includes(ZELTO_METER_CONNECTING_MODAL_ID)
    const isAutomaticSync = selectIsZeltoMeterSyncing(state) && !isAwaited
    if (!isAutomaticSync) reportMeterError('connectionError')
    void dispatch(disconnectAfterError('connectionError'))
  }

/**
 * Searches for the meter, as soon as no other operation is running. `isManual` says that the person has started a sync, and not
 * the app by itself.
 */
const connect =
  (status: ZeltoMeterStatus, { isManual = false } = {}): AsyncAction<Promise<void>> =>
  async (dispatch, getState) => {
    const { signal } = waitingSearches
    const operation = await acquireMeter()
    if (signal.aborted) {
      releaseMeter(operation)
      return
    }

    dispatch(startMeterAction(status, isManual))
    const pairedIdentifier = selectZeltoMeterPairedDeviceIdentifier(getState())
    const isPairing = status === ZeltoMeterStatus.PAIRING
    // With an identifier, the phone ignores all other meters nearby, such as that of somebody else in the house.
    DeviceManager.startConnecting(CONNECTING_MS, pairedIdentifier && !isPairing ? [pairedIdentifier] : [])
    setTimeout(() => dispatch(endFailedSearch(operation, isManual)), SEARCH_MS)
  }

export const pairMeter = () => connect(ZeltoMeterStatus.PAIRING)
export const syncMeter = (isManual = false) => connect(ZeltoMeterStatus.SYNCING, { isManual })
export const startDeleteMeterData = () => connect(ZeltoMeterStatus.DELETING)

/**
 * To be called when the person leaves a screen that needs the meter. Ends the running operation, and cancels the searches that
 * wait for it.
 */
export const abandonMeter = (): AsyncAction => dispatch => {
  waitingSearches.abort()
  waitingSearches = new AbortController()
  void dispatch(disconnectMeter())
}
