// The actions of screens and controllers with the blood meter. They start an operation by searching for the meter. As soon as
// it has connected, `onMeterConnected` goes on.

import { DeviceManager, type RawMeterRecord } from '@zelto/platform/bloodMeter'
import { openModalIds } from '@zelto/platform/navigation'
import { ZELTO_METER_CONNECTING_MODAL_ID } from '../../navigation/screenIds'
import { type AsyncAction } from '../../store/actions'
import {
  startMeterAction,
  zeltoMeterRecordsDeleted,
  zeltoMeterRecordsDeleting,
} from '../../store/creators/zeltoMeter'
import { ZeltoMeterStatus } from '../../store/meter'
import { selectUserId } from '../../store/slices/user'
import {
  selectIsZeltoMeterSyncing,
  selectZeltoMeterDiscoveredDeviceIdentifier,
  selectZeltoMeterPairedDeviceIdentifier,
} from '../../store/slices/zeltoMeter'
import { askMeter, untilCancelled } from './askMeter'
import { disconnectAfterError, disconnectMeter, endOperation } from './disconnectMeter'
import { recordDeletion } from './meterLog'
import { acquireMeter, type MeterOperation, releaseMeter, runningOperation } from './meterOperation'
import { reportMeterError } from './reportMeterError'
import { sendMeterRecords } from './sendMeterRecords'
import { hasUnsentBatches, storeMadeUpRecords } from './unsentBatches'

export {
  zeltoMeterForgetDevice,
  zeltoMeterPaired,
  zeltoMeterRecordsLimitWarning,
  zeltoMeterSetLastCalloutReminder,
  zeltoMeterSetLastReminderDate,
} from './storedMeter'

/** The limit of a single attempt to connect, which the phone's Bluetooth module gets. */
const CONNECTING_MS = 10_000
/** The limit of the whole search. There is none for what follows, since a full meter may need minutes to return its records. */
const SEARCH_MS = 30_000

/** Cancels the searches for the meter that are waiting for a running operation to end. */
let waitingSearches = new AbortController()

/** Ends the operation if no meter was found. Some phones never report that. */
const endFailedSearch =
  (operation: MeterOperation, isManual: boolean): AsyncAction =>
  (dispatch, getState) => {
    const state = getState()
    const isFound = !!selectZeltoMeterDiscoveredDeviceIdentifier(state)
    if (operation.isEnding || isFound) return

    // The app syncs automatically each time that it is opened. It is no error if the meter is off then, unless the person has
    // opened the modal in the meantime, and is waiting for the sync.
    const isAwaited = isManual || openModalIds().includes(ZELTO_METER_CONNECTING_MODAL_ID)
    const isAutomaticSync = selectIsZeltoMeterSyncing(state) && !isAwaited
    if (!isAutomaticSync) reportMeterError('connectionError')
    void dispatch(disconnectAfterError('connectionError'))
  }

/** Searches for the meter, as soon as no other operation is running. */
const connect =
  (status: ZeltoMeterStatus, isManual = false): AsyncAction<Promise<void>> =>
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
/** `isManual` says that the person has started the sync, and not the app by itself. */
export const syncMeter = (isManual = false) => connect(ZeltoMeterStatus.SYNCING, isManual)
export const startDeleteMeterData = () => connect(ZeltoMeterStatus.DELETING)

/** Deletes all records of the connected meter. If the connection is lost meanwhile, the open modal shows the error. */
export const deleteRecords = (): AsyncAction<Promise<void>> => async (dispatch, getState) => {
  const operation = runningOperation()
  if (!operation) return
  dispatch(zeltoMeterRecordsDeleting())

  await untilCancelled(async () => {
    await askMeter(operation, 'deletion')
    const state = getState()
    void recordDeletion(String(selectUserId(state)), selectZeltoMeterPairedDeviceIdentifier(state))
    dispatch(zeltoMeterRecordsDeleted())
    if (selectIsZeltoMeterSyncing(state)) await dispatch(disconnectMeter())
  })
}

/**
 * To be called when the person leaves a screen that needs the meter. Ends the running operation, and cancels the searches that
 * wait for it.
 */
export const abandonMeter = (): AsyncAction => dispatch => {
  waitingSearches.abort()
  waitingSearches = new AbortController()
  void dispatch(disconnectMeter())
}

/** Starts an operation if there are unsent records, as soon as no other one is running. */
const acquireMeterIfUnsent = async (owner: string) =>
  (await hasUnsentBatches(owner)) ? acquireMeter() : undefined

let isWaitingToSend = false

/**
 * Sends the records that earlier syncs couldn't send, as soon as no other operation is running. Meanwhile the app shows the
 * meter as busy. Does nothing if an earlier call is still waiting.
 */
export const syncOfflineData = (): AsyncAction<Promise<void>> => async (dispatch, getState) => {
  if (isWaitingToSend) return
  isWaitingToSend = true
  const operation = await acquireMeterIfUnsent(String(selectUserId(getState()))).finally(() => {
    isWaitingToSend = false
  })
  if (!operation) return

  dispatch(startMeterAction(ZeltoMeterStatus.SYNCING_OFFLINE_DATA))
  // Somebody else may have logged in while this operation was waiting.
  const owner = String(selectUserId(getState()))
  await dispatch(sendMeterRecords(owner)).finally(() => dispatch(endOperation(operation)))
}

/**
 * For the developers' screen (`TestZeltoMeterScreen`): sends made-up records, and shows the result, as if a sync had just read
 * them from the meter.
 */
export const zeltoMeterSyncSuccess =
  (records: RawMeterRecord[], isManual = false): AsyncAction<Promise<void>> =>
  async (dispatch, getState) => {
    const owner = String(selectUserId(getState()))
    const batch = await storeMadeUpRecords(owner, records)
    await dispatch(sendMeterRecords(owner, { justRead: batch, isManual }))
  }
