import { DeviceManager, type MeterEvent, type MeterEventPayload } from '@zelto/platform/bloodMeter'
import { captureException } from '@zelto/platform/crashReporter'
import { isIOS } from '@zelto/platform/name'
import { wait } from '@zelto/utils/wait'
import {
  logEventZeltoMeterAllReadings,
  logEventZeltoMeterSyncStatusBreakdown,
} from '../../analytics/meterEvents'
import { navigateToZeltoMeterConnectingModal } from '../../navigation/modals'
import { whenNoWindowIsOpen } from '../../navigation/screenTracking'
import { type AsyncAction } from '../../store/actions'
import {
  zeltoMeterConnected,
  zeltoMeterDeviceDiscovered,
  zeltoMeterRecordsDeleted,
  zeltoMeterRecordsLimitOver,
  zeltoMeterRecordsLimitUnder,
} from '../../store/creators/zeltoMeter'
import { currentStore } from '../../store/currentStore'
import { ZeltoMeterStatus } from '../../store/meter'
import { selectUserId, selectZeltoId } from '../../store/slices/user'
import {
  selectDateSynced,
  selectIsZeltoMeterConnected,
  selectIsZeltoMeterDeleting,
  selectIsZeltoMeterRecordsDeleting,
  selectIsZeltoMeterRecordsOverLimit,
  selectIsZeltoMeterSyncing,
  selectLastLimitWarningDate,
  selectStartConnectingDate,
  selectTestingRecordsLimit,
  selectZeltoMeterConnectedSerialNumber,
  selectZeltoMeterDiscoveredDeviceIdentifier,
  selectZeltoMeterManuallySyncing,
  selectZeltoMeterPairedDeviceIdentifier,
  selectZeltoMeterStatus,
} from '../../store/slices/zeltoMeter'
import { runningMeterUse } from './meterLock'
import { beginRead, keepRead, type MeterRead, noteEmptied } from './meterLog'
import { sendMeterRecords } from './sendMeterRecords'
import { zeltoMeterSynced } from './storedMeter'
import { SYNCBUTTON_STATUS_DELAY } from './syncReminder'
import { storeTimezoneOffset } from './timezoneOffset'
import { disconnectMeter, failMeter } from './zeltoMeterActions'

type Handler = (payload: MeterEventPayload) => AsyncAction<unknown>

const SYNC_RECORDS_LIMIT = isIOS() ? 500 : 950
const PAIRING_RECORDS_LIMIT = 300
const LIMIT_WARNING_INTERVAL_MS = 86_400_000
/** A read without records is only logged if it took so long. */
const SLOW_READ_MS = 15_000
/** So long an automatic sync can be seen at least. */
const SHOWN_SYNC_MS = 6000
const CLOCK_TIMEOUT_MS = 10_000

/** What the app has asked the connected meter for. Times are in milliseconds since the epoch. */
const asked = {
  connectedAt: 0,
  readAt: 0,
  recordsCount: 0,
  isCounting: false,
  isReading: false,
  read: { isFirst: false, isAll: false } as MeterRead,
}

const fail =
  (error: string, isShown?: boolean): Handler =>
  ({ message }) =>
  dispatch => {
    asked.isCounting = false
    asked.isReading = false
    return dispatch(failMeter(error, message, isShown))
  }

/** Only a pairing may meet a meter that isn't paired yet. */
const fromExpectedMeter =
  (handler: Handler): Handler =>
  payload =>
  (dispatch, getState) => {
    const paired = selectZeltoMeterPairedDeviceIdentifier(getState())
    const isNew = !paired && selectZeltoMeterStatus(getState()) === ZeltoMeterStatus.PAIRING
    const isExpected = isNew || payload.deviceIdentifier === paired
    return dispatch((isExpected ? handler : fail('unrecognizedDevice'))(payload))
  }

const discovered: Handler =
  ({ deviceIdentifier = '' }) =>
  dispatch =>
    dispatch(zeltoMeterDeviceDiscovered(deviceIdentifier))

/** Once the number of a meter was read, the person is asked about that one, though others may lie beside it. */
const beforeConnected =
  (handler: Handler): Handler =>
  payload =>
  (dispatch, getState) =>
    selectIsZeltoMeterConnected(getState()) ? undefined : dispatch(handler(payload))

const connected: Handler = payload => dispatch => {
  asked.connectedAt = Date.now()
  dispatch(discovered(payload))
  DeviceManager.readSerialNumber()
  if (isIOS()) DeviceManager.stopConnecting()
}

const serialNumberRead: Handler =
  ({ serialNumber = '', deviceIdentifier = '' }) =>
  (dispatch, getState) => {
    dispatch(zeltoMeterConnected(serialNumber, deviceIdentifier))
    // The person is then asked whether to delete the records.
    if (selectIsZeltoMeterDeleting(getState())) return dispatch(zeltoMeterRecordsLimitOver())
    asked.isCounting = true
    return DeviceManager.readRecordsCount(false)
  }

/** For an automatic sync: the patient learns that the meter is nearly full. */
const openFullMeter = () => {
  if (selectIsZeltoMeterRecordsOverLimit(currentStore().getState()))
    void navigateToZeltoMeterConnectingModal({ operation: 'sync' })
}

const readRecords = (): AsyncAction<Promise<void>> => async (_dispatch, getState) => {
  const state = getState()
  const use = runningMeterUse()
  const meter = selectZeltoMeterPairedDeviceIdentifier(state)
  asked.read = await beginRead(String(selectUserId(state)), meter, !!selectDateSynced(state))
  if (!use || use.isEnding) return
  asked.readAt = Date.now()
  asked.isReading = true
  DeviceManager.readRecords(!asked.read.isAll, false)
}

const recordsCountRead: Handler =
  ({ recordsCount = 0 }) =>
  (dispatch, getState) => {
    const state = getState()
    asked.isCounting = false
    asked.recordsCount = recordsCount
    const isSyncing = selectIsZeltoMeterSyncing(state)
    const lastWarning = Date.parse(selectLastLimitWarningDate(state)) || 0
    const mayWarn = Date.now() - lastWarning > LIMIT_WARNING_INTERVAL_MS
    const isOver = recordsCount >= (isSyncing ? SYNC_RECORDS_LIMIT : PAIRING_RECORDS_LIMIT)
    if ((isOver && mayWarn) || selectTestingRecordsLimit(state)) {
      dispatch(zeltoMeterRecordsLimitOver())
      if (isSyncing && !selectZeltoMeterManuallySyncing(state)) whenNoWindowIsOpen(openFullMeter)
      return undefined
    }
    return isSyncing ? dispatch(readRecords()) : dispatch(zeltoMeterRecordsLimitUnder())
  }

/** How long the phases of a sync took, and how long its result has to wait so that the sync can be seen. */
const timesOf = (startedAt: number, isManual: boolean) => {
  const syncing = Date.now() - asked.readAt
  const lookingForMeter = asked.connectedAt - startedAt
  const connecting = Date.now() - startedAt - syncing - lookingForMeter
  const shown = Math.min(lookingForMeter, SYNCBUTTON_STATUS_DELAY) + connecting + syncing
  const timeoutDelay = isManual ? 0 : Math.max(0, SHOWN_SYNC_MS - shown)
  // Analytics knows the time of the read by two names.
  return { timeElapsed: syncing, syncing, lookingForMeter, connecting, timeoutDelay }
}

const recordsRead: Handler =
  ({ records = [] }) =>
  async (dispatch, getState) => {
    const state = getState()
    if (!selectIsZeltoMeterSyncing(state)) return
    const use = runningMeterUse()
    const isAsked = asked.isReading
    asked.isReading = false
    const owner = String(selectUserId(state))
    const isManual = selectZeltoMeterManuallySyncing(state)
    // If the app ended before the result is shown, the next sync would count as the first, and send nothing either.
    if (!selectDateSynced(state)) await dispatch(zeltoMeterSynced())
    const { entry, hasOldRecords } = await keepRead(owner, records, asked.read)
    // Some phones tell it twice. The second time would say that there was nothing new.
    if (!isAsked && !entry.records.length) return

    const readings = {
      zeltoId: selectZeltoId(state),
      userId: selectUserId(state),
      serialNumber: selectZeltoMeterConnectedSerialNumber(state),
      deviceIdentifier: selectZeltoMeterDiscoveredDeviceIdentifier(state),
      readingsSynced: records.length,
    }
    if (hasOldRecords && !asked.read.isAll) logEventZeltoMeterAllReadings(readings)
    const times = timesOf(Date.parse(selectStartConnectingDate(state)), isManual)
    if (records.length || times.syncing >= SLOW_READ_MS)
      logEventZeltoMeterSyncStatusBreakdown({
        ...readings,
        ...times,
        deviceReadingsCount: asked.recordsCount,
        manualSyncing: isManual,
      })

    await wait(times.timeoutDelay)
    await dispatch(sendMeterRecords(owner, entry, isManual))
    if (!use || use.isEnding) return
    DeviceManager.setTime(Date.now())
    await wait(CLOCK_TIMEOUT_MS)
    if (!use.isEnding) await dispatch(disconnectMeter())
  }

const timeSet: Handler = () => async dispatch => {
  await storeTimezoneOffset(new Date().getTimezoneOffset()).catch(captureException)
  await dispatch(disconnectMeter())
}

const recordsDeleted: Handler = () => async (dispatch, getState) => {
  dispatch(zeltoMeterRecordsDeleted())
  const state = getState()
  if (selectIsZeltoMeterSyncing(state)) void dispatch(disconnectMeter())
  await noteEmptied(String(selectUserId(state)), selectZeltoMeterPairedDeviceIdentifier(state))
}

/** What the error codes of a command mean on iOS. */
const COMMAND_ERRORS = [
  'bluetoothUnavailable',
  'incompatibleDevice',
  'deviceConnectionLimitExceed',
  'deviceAlreadyConnected',
  'deviceIsNotAvailable',
  'bluetoothUnauthorized',
]

const commandProcessed: Handler =
  ({ didProcessCommand, errorCode = -1 }) =>
  (dispatch, getState) => {
    const isDeleting = selectIsZeltoMeterRecordsDeleting(getState())
    if (didProcessCommand && isDeleting) return dispatch(recordsDeleted({}))
    const error =
      (isDeleting && 'deleteRecordsError') ||
      (asked.isCounting && 'readRecordsCountError') ||
      (asked.isReading && 'readNewRecordsError')
    return didProcessCommand === false && error
      ? dispatch(fail(error)({ message: COMMAND_ERRORS[errorCode] }))
      : undefined
  }

const ERRORS: MeterEvent[] = [
  'connectionError',
  'deviceError',
  'bluetoothUnavailable',
  'incompatibleDevice',
  'bluetoothUnauthorized',
  'deviceIsNotAvailable',
  'deviceConnectionLimitExceed',
  'deviceNotDisconnected',
]

/** On iOS `commandProcessed` tells of the errors of commands. */
const ANDROID_ERRORS: MeterEvent[] = [
  'bluetoothCannotStartError',
  'bluetoothDisabledError',
  'bluetoothNotAvailableError',
  'locationServicesDisabledError',
  'locationServicesNotAllowedError',
  'scanFailedApplicationRegistrationError',
  'scanFailedInternalError',
  'scanFailedFeatureNotSupported',
  'serialNumberError',
  'readRecordsError',
  'readRecordsCountError',
  'readNewRecordsError',
  'readNewRecordsCountError',
  'deleteRecordsError',
]

const handlers = new Map<MeterEvent, Handler>([
  ['deviceDiscovered', beforeConnected(fromExpectedMeter(discovered))],
  ['deviceConnected', fromExpectedMeter(connected)],
  ['serialNumberRead', serialNumberRead],
  ['recordsCountRead', recordsCountRead],
  ['recordsRead', recordsRead],
  ['timeSet', timeSet],
  // The readings have been sent by then, so nobody needs to know.
  ['timeSetError', fail('timeSetError', false)],
  ['recordsDeleted', recordsDeleted],
  ...(isIOS() ? [['commandProcessed', commandProcessed] as const] : []),
  ...[...ERRORS, ...(isIOS() ? [] : ANDROID_ERRORS)].map(name => [name, fail(name)] as const),
])

/**
 * Answers the meter, as what it tells calls for. What arrives once its use is ending is left alone: by then somebody else
 * may have logged in. Gives the function that ends this.
 */
export const subscribeMeterEvents = (): AsyncAction<() => void> => dispatch => {
  const subscriptions = [...handlers].map(([event, handler]) =>
    DeviceManager.on(event, async payload => {
      const use = runningMeterUse()
      if (!use || use.isEnding) return
      try {
        if (use.listener) use.listener(event, payload)
        else await dispatch(handler(payload))
      } catch (error) {
        captureException(error)
        // Otherwise the meter would stay in use.
        await dispatch(disconnectMeter())
      }
    }),
  )
  return () => subscriptions.forEach(subscription => subscription.remove())
}
