import { type SyncedReading } from '@zelto/experiences/zeltoMeter/SyncedReading'
import { type SafetyFeedbackItem } from '@zelto/wire/meter'
import { createReducer } from '../createReducer'
import {
  removePairedMeter,
  setMeterCalloutReminder,
  setMeterIdle,
  setMeterLimitWarningDate,
  setMeterRecordsStatus,
  setMeterReminderDate,
  setMeterSyncDate,
  zeltoMeterSyncComplete,
  setPairedMeter,
  startMeterAction,
  zeltoMeterConnected,
  zeltoMeterDeviceDiscovered,
  zeltoMeterError,
  zeltoMeterLocalStorageLoaded,
  zeltoMeterRecordsLimitTest,
  zeltoMeterSyncFailure,
} from '../creators/zeltoMeter'
import { type CalloutReminder, ZeltoMeterRecordsStatus, ZeltoMeterStatus } from '../meter'
import { type RootState } from '../rootReducer'

/**
 * The Zelto meter, which measures glucose and ketones: the one that is paired with this phone, and what the app is doing with
 * it. Names that end with "Utc" are times in ISO 8601. An empty text means that there is no such device, error or time.
 */
export interface ZeltoMeterSliceState {
  status: ZeltoMeterStatus
  recordsStatus: ZeltoMeterRecordsStatus
  /** The Bluetooth identifiers of the paired meter, and of the one that the phone has found nearby. */
  pairedDeviceIdentifier: string
  discoveredDeviceIdentifier: string
  pairedSerialNumber: string
  /** The serial number of the meter that was found, once it has sent it. */
  connectedSerialNumber: string
  /** The readings and the guidance that are shown as the result of the last sync. */
  records: SyncedReading[]
  /** Why the last action has failed: `SYNC_FAILURE`, or a text for developers. */
  error: string
  /** Whether the person has started the sync, and not the app by itself. */
  manuallySyncing: boolean
  lastSyncedUtc: string
  lastReminderUtc: string
  lastLimitWarningUtc: string
  lastCalloutReminder: CalloutReminder
  safetyFeedback: SafetyFeedbackItem[]
  /** Set on the developers' screen: the app behaves as if the memory of the meter were nearly full. */
  testingRecordsLimit: boolean
  startConnectingUtc: string
}

/** The fields that belong to a single action, such as a sync, when none is running. */
const idle = {
  status: ZeltoMeterStatus.IDLE,
  recordsStatus: ZeltoMeterRecordsStatus.UNREAD,
  manuallySyncing: false,
  discoveredDeviceIdentifier: '',
  connectedSerialNumber: '',
  testingRecordsLimit: false,
}

/** The `error` after a sync whose readings couldn't be sent. They stay on the phone until they are. */
const SYNC_FAILURE = 'Sync Failure'

/** The dates of a meter that was just paired. */
const neverUsed = { lastSyncedUtc: '', lastReminderUtc: '', lastLimitWarningUtc: '' }

const initial: ZeltoMeterSliceState = {
  ...idle,
  ...neverUsed,
  pairedDeviceIdentifier: '',
  pairedSerialNumber: '',
  records: [],
  error: '',
  lastCalloutReminder: { count: 0, dateUtc: '' },
  safetyFeedback: [],
  startConnectingUtc: '',
}

const now = () => new Date().toISOString()

export const zeltoMeter = createReducer(initial, mergeOn => {
  mergeOn(startMeterAction, ({ action, manuallySyncing }) => ({
    status: action,
    manuallySyncing,
    error: '',
    startConnectingUtc: now(),
  }))
  mergeOn(setMeterIdle, () => idle)

  mergeOn(zeltoMeterDeviceDiscovered, ({ deviceIdentifier }, state) => ({
    discoveredDeviceIdentifier: deviceIdentifier,
    // Nobody may confirm the number of one meter, and by that pair another one.
    connectedSerialNumber:
      deviceIdentifier === state.discoveredDeviceIdentifier ? state.connectedSerialNumber : '',
  }))
  mergeOn(zeltoMeterConnected, ({ serialNumber, deviceIdentifier }) => ({
    connectedSerialNumber: serialNumber,
    discoveredDeviceIdentifier: deviceIdentifier,
  }))
  mergeOn(setPairedMeter, ({ deviceIdentifier, serialNumber }, { pairedDeviceIdentifier }) => ({
    ...(deviceIdentifier === pairedDeviceIdentifier ? undefined : neverUsed),
    pairedDeviceIdentifier: deviceIdentifier,
    pairedSerialNumber: serialNumber,
  }))
  mergeOn(removePairedMeter, () => initial)

  mergeOn(setMeterRecordsStatus, ({ status }) => ({ recordsStatus: status }))
  mergeOn(zeltoMeterRecordsLimitTest, () => ({ testingRecordsLimit: true }))
  mergeOn(zeltoMeterSyncComplete, ({ records, safetyFeedback }) => ({ records, safetyFeedback }))
  mergeOn(zeltoMeterSyncFailure, () => ({ error: SYNC_FAILURE }))
  mergeOn(zeltoMeterError, ({ error }) => ({ error }))

  mergeOn(zeltoMeterLocalStorageLoaded, stored => ({
    lastSyncedUtc: stored.lastSyncDate,
    lastReminderUtc: stored.lastReminderDate,
    lastLimitWarningUtc: stored.lastLimitWarningDate,
    pairedDeviceIdentifier: stored.deviceIdentifier,
    pairedSerialNumber: stored.serialNumber,
    lastCalloutReminder: stored.lastCalloutReminder,
  }))
  mergeOn(setMeterSyncDate, ({ lastSyncDate }) => ({ lastSyncedUtc: lastSyncDate }))
  mergeOn(setMeterReminderDate, ({ lastReminderDate }) => ({ lastReminderUtc: lastReminderDate }))
  mergeOn(setMeterCalloutReminder, ({ lastCalloutReminder }) => ({ lastCalloutReminder }))
  mergeOn(setMeterLimitWarningDate, ({ lastLimitWarningDate }) => ({
    lastLimitWarningUtc: lastLimitWarningDate,
  }))
})

export const selectZeltoMeterStatus = ({ zeltoMeter }: RootState) => zeltoMeter.status
export const selectIsZeltoMeterAvailable = ({ zeltoMeter }: RootState) =>
  zeltoMeter.status === ZeltoMeterStatus.IDLE
export const selectIsZeltoMeterSyncing = ({ zeltoMeter }: RootState) =>
  zeltoMeter.status === ZeltoMeterStatus.SYNCING
export const selectIsZeltoMeterDeleting = ({ zeltoMeter }: RootState) =>
  zeltoMeter.status === ZeltoMeterStatus.DELETING

const selectHasRecordsStatus =
  (status: ZeltoMeterRecordsStatus) =>
  ({ zeltoMeter }: RootState) =>
    zeltoMeter.recordsStatus === status
export const selectIsZeltoMeterRecordsUnread = selectHasRecordsStatus(ZeltoMeterRecordsStatus.UNREAD)
export const selectIsZeltoMeterRecordsUnderLimit = selectHasRecordsStatus(ZeltoMeterRecordsStatus.UNDER_LIMIT)
export const selectIsZeltoMeterRecordsOverLimit = selectHasRecordsStatus(ZeltoMeterRecordsStatus.OVER_LIMIT)
export const selectIsZeltoMeterRecordsDeleting = selectHasRecordsStatus(ZeltoMeterRecordsStatus.DELETING)
export const selectIsZeltoMeterRecordsDeleted = selectHasRecordsStatus(ZeltoMeterRecordsStatus.DELETED)

export const selectIsZeltoMeterConnected = ({ zeltoMeter }: RootState) => !!zeltoMeter.connectedSerialNumber
export const selectIsZeltoMeterPaired = ({ zeltoMeter }: RootState) => !!zeltoMeter.pairedDeviceIdentifier
export const selectZeltoMeterDiscoveredDeviceIdentifier = ({ zeltoMeter }: RootState) =>
  zeltoMeter.discoveredDeviceIdentifier
export const selectZeltoMeterPairedDeviceIdentifier = ({ zeltoMeter }: RootState) =>
  zeltoMeter.pairedDeviceIdentifier
export const selectZeltoMeterPairedSerialNumber = ({ zeltoMeter }: RootState) => zeltoMeter.pairedSerialNumber
export const selectZeltoMeterConnectedSerialNumber = ({ zeltoMeter }: RootState) =>
  zeltoMeter.connectedSerialNumber
export const selectZeltoMeterError = ({ zeltoMeter }: RootState) => zeltoMeter.error
/** Whether the readings of the last sync still have to be sent. */
export const selectHasSyncFailed = ({ zeltoMeter }: RootState) => zeltoMeter.error === SYNC_FAILURE
export const selectZeltoMeterManuallySyncing = ({ zeltoMeter }: RootState) => zeltoMeter.manuallySyncing
export const selectDeviceRecords = ({ zeltoMeter }: RootState) => zeltoMeter.records
export const selectDeviceSafetyFeedback = ({ zeltoMeter }: RootState) => zeltoMeter.safetyFeedback
export const selectDateSynced = ({ zeltoMeter }: RootState) => zeltoMeter.lastSyncedUtc
export const selectLastReminderDate = ({ zeltoMeter }: RootState) => zeltoMeter.lastReminderUtc
export const selectLastLimitWarningDate = ({ zeltoMeter }: RootState) => zeltoMeter.lastLimitWarningUtc
export const selectLastCalloutReminder = ({ zeltoMeter }: RootState) => zeltoMeter.lastCalloutReminder
export const selectTestingRecordsLimit = ({ zeltoMeter }: RootState) => zeltoMeter.testingRecordsLimit
export const selectStartConnectingDate = ({ zeltoMeter }: RootState) => zeltoMeter.startConnectingUtc
