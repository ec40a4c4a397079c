import { logEvent } from '@zelto/platform/analytics'
import { getCommonProperties } from './events'

const onToday = getCommonProperties('today_screen')

interface SyncedReadings {
  zeltoId: string | null
  userId: number | null
  serialNumber: string | null
  deviceIdentifier: string | null
  readingsSynced: number
}

/** All times are in milliseconds. */
interface SyncStatus extends SyncedReadings {
  deviceReadingsCount?: number | null
  lookingForMeter: number
  connecting: number
  syncing: number
  timeElapsed: number
  timeoutDelay: number
  manualSyncing: boolean
}

export const logEventZeltoMeterAutoSync = () => logEvent('Zelto meter auto sync', onToday)

/** The meter has sent readings again that were synced before. */
export const logEventZeltoMeterAllReadings = (readings: SyncedReadings) =>
  logEvent('Detected All Readings Sync Error', { ...onToday, ...readings })

export const logEventZeltoMeterSyncStatusBreakdown = (status: SyncStatus) =>
  logEvent('Zelto Meter Sync Status Breakdown', {
    ...status,
    deviceReadingsCount: status.deviceReadingsCount ?? 0,
  })

export const logEventZeltoMeterError = (error: string) => logEvent(`Zelto Meter Error: ${error}`, { error })
