import { slice } from '../slice'

/** What the app does with the blood meter. */
export enum ZeltoMeterStatus {
  IDLE = 'Idle',
  SYNCING = 'Syncing',
  SYNCING_OFFLINE_DATA = 'Syncing Offline Data',
  PAIRING = 'Pairing',
  DELETING = 'Deleting',
}

export enum ZeltoMeterRecordsStatus {
  UNREAD = 'Unread',
  UNDER_LIMIT = 'Under Limit',
  OVER_LIMIT = 'Over Limit',
  DELETING = 'Deleting',
  DELETED = 'Deleted',
}

/** Times are texts of ISO 8601 in UTC; "" stands for never and for none. */
export interface ZeltoMeterSliceState {
  status: ZeltoMeterStatus
  recordsStatus: ZeltoMeterRecordsStatus
  pairedDeviceIdentifier: string
  discoveredDeviceIdentifier: string
  pairedSerialNumber: string
  connectedSerialNumber: string
  /** The readings that the last sync brought to the back end. */
  records: Record<string, unknown>[]
  error: string
  manuallySyncing: boolean
  lastSyncedUtc: string
  lastReminderUtc: string
  lastLimitWarningUtc: string
  lastCalloutReminder: { count: number; dateUtc: string }
  safetyFeedback: Record<string, unknown>[]
  testingRecordsLimit: boolean
  startConnectingUtc: string
}

const initial: ZeltoMeterSliceState = {
  status: ZeltoMeterStatus.IDLE,
  recordsStatus: ZeltoMeterRecordsStatus.UNREAD,
  pairedDeviceIdentifier: '',
  discoveredDeviceIdentifier: '',
  pairedSerialNumber: '',
  connectedSerialNumber: '',
  records: [],
  error: '',
  manuallySyncing: false,
  lastSyncedUtc: '',
  lastReminderUtc: '',
  lastLimitWarningUtc: '',
  lastCalloutReminder: { count: 0, dateUtc: '' },
  safetyFeedback: [],
  testingRecordsLimit: false,
  startConnectingUtc: '',
}

export const zeltoMeter = slice(initial)
