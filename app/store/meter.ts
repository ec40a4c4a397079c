/** What the app does with the blood meter. */
export enum ZeltoMeterStatus {
  IDLE = 'Idle',
  SYNCING = 'Syncing',
  SYNCING_OFFLINE_DATA = 'Syncing Offline Data',
  PAIRING = 'Pairing',
  DELETING = 'Deleting',
}

/** What is known of the readings on the meter while the app is busy with it. */
export enum ZeltoMeterRecordsStatus {
  UNREAD = 'Unread',
  UNDER_LIMIT = 'Under Limit',
  OVER_LIMIT = 'Over Limit',
  DELETING = 'Deleting',
  DELETED = 'Deleted',
}

/** A reading that the last sync brought to the back end. */
export interface SyncedReading {
  id: number
  reading_type: 'glucose' | 'ketone'
  value: number
  /** In milliseconds since the epoch. */
  occurred_on: number
  /** Absent for ketones. */
  glucose_measurement_time?: 'FASTING' | 'BEFORE_MEAL' | 'AFTER_MEAL' | 'OTHER'
}

/** A reading that the patient has to act on. `key` names the guidance to show. */
export interface SafetyFeedbackItem {
  key: string
  value: number
  occurred_on: string
}

/** How often the patient was reminded to pair a meter, and when last. */
export interface CalloutReminder {
  count: number
  dateUtc: string
}
