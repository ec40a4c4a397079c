// What the screens do with the meter. As soon as it is connected, `onMeterConnected` goes on.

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
import { askMeter } from './askMeter'
import { disconnectMeter, endMeterAction, endWithError, reportMeterError } from './endMeterUse'
import { noteEmptied } from './meterLog'
import { freeMeter, type MeterUse, runningMeterUse, takeMeter } from './meterUse'
import { sendMeterRecords } from './sendMeterRecords'
import { hasUnsent, keepMadeUp } from './unsentRecords'

export {
  zeltoMeterForgetDevice,
  zeltoMeterPaired,
  zeltoMeterRecordsLimitWarning,
  zeltoMeterSetLastCalloutReminder,
  zeltoMeterSetLastReminderDate,
} from './storedMeter'

const CONNECTING_MS = 10_000
/** Only the search is limited: a full meter may take minutes to give its records. */
const SEARCH_MS = 30_000

/** Goes up each time that somebody leaves what needs the meter. What still waited for its turn then never begins. */
let abandons = 0

/** Ends a search that has found nothing by then. Some phones never say so. */
const endSearch =
  (use: MeterUse, isManual: boolean): AsyncAction =>
  (dispatch, getState) => {
    const state = getState()
    if (use.isEnding || selectZeltoMeterDiscoveredDeviceIdentifier(state)) return
    // Whoever opens the page for a sync meanwhile waits for this one.
    const isAwaited = isManual || openModalIds().includes(ZELTO_METER_CONNECTING_MODAL_ID)
    // Each time that the app opens, it looks for the meter. That it is off then is no failure.
    if (isAwaited || !selectIsZeltoMeterSyncing(state)) reportMeterError('connectionError')
    void dispatch(endWithError('connectionError'))
  }

/** Waits until the meter is free, and looks for it. */
const connect =
  (status: ZeltoMeterStatus, isManual = false): AsyncAction<Promise<void>> =>
  async (dispatch, getState) => {
    const abandonsBefore = abandons
    const use = await takeMeter()
    if (abandons !== abandonsBefore) {
      freeMeter(use)
      return
    }
    dispatch(startMeterAction(status, isManual))
    const paired = selectZeltoMeterPairedDeviceIdentifier(getState())
    const isPairing = status === ZeltoMeterStatus.PAIRING
    DeviceManager.startConnecting(CONNECTING_MS, paired && !isPairing ? [paired] : [])
    setTimeout(() => dispatch(endSearch(use, isManual)), SEARCH_MS)
  }

export const pairMeter = () => connect(ZeltoMeterStatus.PAIRING)
/** `isManual` says that the person has asked for the sync. */
export const syncMeter = (isManual = false) => connect(ZeltoMeterStatus.SYNCING, isManual)
export const startDeleteMeterData = () => connect(ZeltoMeterStatus.DELETING)

/** Deletes the records of the meter that is connected. If it is lost meanwhile, its page says so or looks for it anew. */
export const deleteRecords = (): AsyncAction<Promise<void>> => async (dispatch, getState) => {
  const use = runningMeterUse()
  if (!use) return
  dispatch(zeltoMeterRecordsDeleting())
  await askMeter(use, 'deletion')
  const state = getState()
  void noteEmptied(String(selectUserId(state)), selectZeltoMeterPairedDeviceIdentifier(state))
  dispatch(zeltoMeterRecordsDeleted())
  if (selectIsZeltoMeterSyncing(state)) await dispatch(disconnectMeter())
}

/** The person has left what needs the meter: its use ends, and what still waits for it never begins. */
export const abandonMeter = (): AsyncAction => dispatch => {
  abandons++
  void dispatch(disconnectMeter())
}

let isWaitingToSend = false

/** Sends what earlier syncs have left, as soon as the meter is idle. Who calls it twice meanwhile gets one try. */
export const syncOfflineData = (): AsyncAction<Promise<void>> => async (dispatch, getState) => {
  if (isWaitingToSend) return
  isWaitingToSend = true
  const use = (await hasUnsent(String(selectUserId(getState())))) ? await takeMeter() : undefined
  isWaitingToSend = false
  if (!use) return
  dispatch(startMeterAction(ZeltoMeterStatus.SYNCING_OFFLINE_DATA))
  await dispatch(sendMeterRecords(String(selectUserId(getState()))))
  dispatch(endMeterAction(use))
}

/**
 * What follows a successful sync, for the developers' screen (`TestZeltoMeterScreen`): sends the records that it has made up,
 * and shows the result.
 */
export const zeltoMeterSyncSuccess =
  (records: RawMeterRecord[], isManual = false): AsyncAction<Promise<void>> =>
  async (dispatch, getState) => {
    const owner = String(selectUserId(getState()))
    await dispatch(sendMeterRecords(owner, await keepMadeUp(owner, records), isManual))
  }
