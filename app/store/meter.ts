/** What the app does with the blood meter. */
export enum ZeltoMeterStatus {
  IDLE = 'Idle',
  SYNCING = 'Syncing',
  SYNCING_OFFLINE_DATA = 'Syncing Offline Data',
  PAIRING = 'Pairing',
  DELETING = 'Deleting',
}

/** What the app knows of the readings in the meter's memory during an action. "Limit" is that of the memory. */
export enum ZeltoMeterRecordsStatus {
  UNREAD = 'Unread',
  UNDER_LIMIT = 'Under Limit',
  OVER_LIMIT = 'Over Limit',
  DELETING = 'Deleting',
  DELETED = 'Deleted',
}

/** How often the patient has declined to pair a meter, and when they did so last. */
export interface CalloutReminder {
  count: number
  dateUtc: string
}
