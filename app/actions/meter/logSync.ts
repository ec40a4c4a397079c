import {
  logEventZeltoMeterAllReadings,
  logEventZeltoMeterSyncStatusBreakdown,
} from '../../analytics/meterEvents'
import { type RootState } from '../../store/rootReducer'
import { selectUserId, selectZeltoId } from '../../store/slices/user'
import {
  selectZeltoMeterConnectedSerialNumber,
  selectZeltoMeterDiscoveredDeviceIdentifier,
  selectZeltoMeterManuallySyncing,
} from '../../store/slices/zeltoMeter'
import { type MeterReadResult } from './readMeter'

/** A read that returns no records is only logged if it took this long. */
const SLOW_READ_MS = 15_000

/** How long the steps of a sync have taken, in milliseconds. */
interface Durations {
  search: number
  connecting: number
  read: number
  /** The time for which the result doesn't open yet. */
  pause: number
}

interface SyncFacts extends Pick<MeterReadResult, 'count' | 'hasReturnedOld'> {
  /** How many records the meter holds. */
  recordsCount: number
  durations: Durations
}

/** Reports a sync with the blood meter to the analytics service, after the meter was read. */
export const logSync = (state: RootState, { count, hasReturnedOld, recordsCount, durations }: SyncFacts) => {
  const properties = {
    zeltoId: selectZeltoId(state),
    userId: selectUserId(state),
    serialNumber: selectZeltoMeterConnectedSerialNumber(state),
    deviceIdentifier: selectZeltoMeterDiscoveredDeviceIdentifier(state),
    readingsSynced: count,
  }
  if (hasReturnedOld) logEventZeltoMeterAllReadings(properties)
  if (count || durations.read >= SLOW_READ_MS)
    logEventZeltoMeterSyncStatusBreakdown({
      ...properties,
      deviceReadingsCount: recordsCount,
      manualSyncing: selectZeltoMeterManuallySyncing(state),
      lookingForMeter: durations.search,
      connecting: durations.connecting,
      // The analytics service has two names for the same value.
      syncing: durations.read,
      timeElapsed: durations.read,
      timeoutDelay: durations.pause,
    })
}
