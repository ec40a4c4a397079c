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
/** The developers' screen tries what happens when the meter is nearly full. */
export const zeltoMeterRecordsLimitTest = creator(ActionType.ZELTO_METER_RECORDS_LIMIT_TEST)

/** The texts that the device has stored since an earlier run, "" for each that is missing. */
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

/** What is shown as the result of a sync. */
export const zeltoMeterSyncComplete = creator(
  ActionType.ZELTO_METER_SYNC_COMPLETE,
  (records: SyncedReading[], safetyFeedback: SafetyFeedbackItem[] = []) => ({ records, safetyFeedback }),
)

// These change only the store. What they set also has to be written to the device's storage, and the end of an action
// has to release the meter for the next one.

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
