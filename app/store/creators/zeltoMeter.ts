import { type SyncedReading } from '@zelto/experiences/zeltoMeter/SyncedReading'
import { type SafetyFeedbackItem } from '@zelto/wire/meter'
import { ActionType } from '../actionTypes'
import { creator } from '../creator'
import { type CalloutReminder, ZeltoMeterRecordsStatus, type ZeltoMeterStatus } from '../meter'

export const startMeterAction = creator(
  ActionType.ZELTO_METER_START_ACTION,
  (action: ZeltoMeterStatus, manuallySyncing: boolean = false) => ({ action, manuallySyncing }),
)
export const zeltoMeterDeviceDiscovered = creator(
  ActionType.ZELTO_METER_DISCOVERED,
  (deviceIdentifier: string) => ({ deviceIdentifier }),
)
export const zeltoMeterConnected = creator(
  ActionType.ZELTO_METER_CONNECTED,
  (serialNumber: string, deviceIdentifier: string) => ({ serialNumber, deviceIdentifier }),
)
export const zeltoMeterError = creator(ActionType.ZELTO_METER_ERROR, (error: string) => ({ error }))
export const zeltoMeterSyncFailure = creator(ActionType.ZELTO_METER_SYNC_FAILURE)

export const setMeterRecordsStatus = creator(
  ActionType.ZELTO_METER_RECORDS_STATUS,
  (status: ZeltoMeterRecordsStatus) => ({ status }),
)
export const zeltoMeterRecordsLimitOver = () => setMeterRecordsStatus(ZeltoMeterRecordsStatus.OVER_LIMIT)
export const zeltoMeterRecordsLimitUnder = () => setMeterRecordsStatus(ZeltoMeterRecordsStatus.UNDER_LIMIT)
export const zeltoMeterRecordsDeleting = () => setMeterRecordsStatus(ZeltoMeterRecordsStatus.DELETING)
export const zeltoMeterRecordsDeleted = () => setMeterRecordsStatus(ZeltoMeterRecordsStatus.DELETED)
/** Makes the app behave as if the meter were nearly full, for the developers' screen. */
export const zeltoMeterRecordsLimitTest = creator(ActionType.ZELTO_METER_RECORDS_LIMIT_TEST)

/** What the device has stored about the paired meter. Missing texts are empty. */
export const zeltoMeterLocalStorageLoaded = creator(
  ActionType.ZELTO_METER_LOCAL_STORAGE_LOADED,
  (values: {
    lastSyncDate: string
    deviceIdentifier: string
    serialNumber: string
    lastReminderDate: string
    lastLimitWarningDate: string
    lastCalloutReminder: CalloutReminder
  }) => values,
)

/** The readings and the guidance that are shown as the result of a sync. */
export const zeltoMeterSyncComplete = creator(
  ActionType.ZELTO_METER_SYNC_COMPLETE,
  (records: SyncedReading[], safetyFeedback: SafetyFeedbackItem[] = []) => ({ records, safetyFeedback }),
)

// These actions change only the store. Dispatch the thunks of `actions/meter` instead: they also write the values to the
// device's storage, and release the meter at the end of an action.

export const setMeterIdle = creator(ActionType.ZELTO_METER_END_ACTION)
export const setPairedMeter = creator(
  ActionType.ZELTO_METER_PAIRED,
  (deviceIdentifier: string, serialNumber: string) => ({ deviceIdentifier, serialNumber }),
)
export const setMeterSyncDate = creator(
  ActionType.ZELTO_METER_SET_LAST_SYNC_DATE,
  (lastSyncDate: string) => ({ lastSyncDate }),
)
export const setMeterReminderDate = creator(
  ActionType.ZELTO_METER_SET_LAST_REMINDER_DATE,
  (lastReminderDate: string) => ({ lastReminderDate }),
)
export const setMeterCalloutReminder = creator(
  ActionType.ZELTO_METER_SET_LAST_CALLOUT_REMINDER_DATE,
  (lastCalloutReminder: CalloutReminder) => ({ lastCalloutReminder }),
)
export const setMeterLimitWarningDate = creator(
  ActionType.ZELTO_METER_RECORDS_LIMIT_WARNING,
  (lastLimitWarningDate: string) => ({ lastLimitWarningDate }),
)
export const removePairedMeter = creator(ActionType.ZELTO_METER_FORGET_DEVICE)
