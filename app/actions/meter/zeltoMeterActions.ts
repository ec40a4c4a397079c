import { DeviceManager, type RawMeterRecord } from '@zelto/platform/bloodMeter'
import { captureException } from '@zelto/platform/crashReporter'
import { openModalIds } from '@zelto/platform/navigation'
import { logEventZeltoMeterError } from '../../analytics/meterEvents'
import { ABANDON_METER_TIMEOUT } from '../../constants'
import { ZELTO_METER_CONNECTING_MODAL_ID } from '../../navigation/screenIds'
import { type AsyncAction } from '../../store/actions'
import {
  setMeterIdle,
  startMeterAction,
  zeltoMeterError,
  zeltoMeterRecordsDeleting,
} from '../../store/creators/zeltoMeter'
import { ZeltoMeterStatus } from '../../store/meter'
import { selectUserId } from '../../store/slices/user'
import { selectSyncButtonProps, selectZeltoMeterPairedDeviceIdentifier } from '../../store/slices/zeltoMeter'
import { freeMeter, type MeterUse, runningMeterUse, takeMeter } from './meterLock'
import { hasUnsent, keepMadeUp } from './meterLog'
import { sendMeterRecords } from './sendMeterRecords'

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

/** How often the meter was abandoned. */
let abandons = 0

/** Ends the use of the meter after an error. `isShown` tells the meter's screens of it. */
const endWithError =
  (error: string, isShown = true): AsyncAction<Promise<void>> =>
  dispatch => {
    if (isShown) dispatch(zeltoMeterError(error))
    return dispatch(disconnectMeter())
  }

/** The same, for an error that the programme should know of. */
export const failMeter =
  (error: string, message = '', isShown = true): AsyncAction<Promise<void>> =>
  dispatch => {
    logEventZeltoMeterError(error)
    captureException(new Error(`Zelto Meter Emitted Error: ${error}`), { extra: { errorMessage: message } })
    return dispatch(endWithError(error, isShown))
  }

/** Waits for the meter, and connects to it. What the person has abandoned meanwhile is dropped. */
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
    setTimeout(() => {
      const isLooking = selectSyncButtonProps(getState()).messageKey === 'meterLooking'
      if (!isLooking || use !== runningMeterUse() || use.isEnding) return
      // A meter that is off is no failure if nobody has asked for a sync. Whoever does so meanwhile waits for this one.
      const isUnasked =
        status === ZeltoMeterStatus.SYNCING &&
        !isManual &&
        !openModalIds().includes(ZELTO_METER_CONNECTING_MODAL_ID)
      void dispatch((isUnasked ? endWithError : failMeter)('connectionError'))
    }, SEARCH_MS)
  }

export const pairMeter = () => connect(ZeltoMeterStatus.PAIRING)
export const syncMeter = (isManual = false) => connect(ZeltoMeterStatus.SYNCING, isManual)
export const startDeleteMeterData = () => connect(ZeltoMeterStatus.DELETING)

/** Deletes the records of the meter that is connected. */
export const deleteRecords = (): AsyncAction => dispatch => {
  dispatch(zeltoMeterRecordsDeleting())
  DeviceManager.deleteRecords()
}

const endMeterAction =
  (use: MeterUse): AsyncAction =>
  dispatch => {
    if (freeMeter(use)) dispatch(setMeterIdle())
  }

/** Disconnects from the meter. A second later it is free for the next use. */
export const disconnectMeter = (): AsyncAction<Promise<void>> => async dispatch => {
  DeviceManager.stopConnecting()
  DeviceManager.disconnect()
  const use = runningMeterUse() ?? (await takeMeter())
  if (use.isEnding) return
  use.isEnding = true
  setTimeout(() => dispatch(endMeterAction(use)), ABANDON_METER_TIMEOUT)
}

/** The person has left what needs the meter: ends its use, and drops what still waits for it. */
export const abandonMeter = (): AsyncAction => dispatch => {
  abandons++
  void dispatch(disconnectMeter())
}

let isWaitingToSend = false

/** Sends what earlier syncs have left, as soon as the meter is idle. */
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

/** Sends made-up records as if a sync had just brought them. */
export const zeltoMeterSyncSuccess =
  (records: RawMeterRecord[], isManual = false): AsyncAction<Promise<void>> =>
  async (dispatch, getState) => {
    const owner = String(selectUserId(getState()))
    await dispatch(sendMeterRecords(owner, await keepMadeUp(owner, records), isManual))
  }
