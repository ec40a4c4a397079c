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

/** How often the patient was reminded to pair a meter, and when last. */
export interface CalloutReminder {
  count: number
  dateUtc: string
}
