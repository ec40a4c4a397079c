import { wait } from '@zelto/utils/wait'
import {
  logEventZeltoMeterAllReadings,
  logEventZeltoMeterSyncStatusBreakdown,
} from '../../analytics/meterEvents'
import { SYNCBUTTON_STATUS_DELAY } from '../../constants'
import { type AsyncAction } from '../../store/actions'
import { type RootState } from '../../store/rootReducer'
import { selectUserId, selectZeltoId } from '../../store/slices/user'
import {
  selectStartConnectingDate,
  selectZeltoMeterConnectedSerialNumber,
  selectZeltoMeterDiscoveredDeviceIdentifier,
  selectZeltoMeterManuallySyncing,
} from '../../store/slices/zeltoMeter'
import { disconnectMeter } from './disconnectMeter'
import { setMeterClock } from './meterClock'
import { type MeterOperation } from './meterOperation'
import { type MeterReadResult, readMeter } from './readMeter'
import { sendMeterRecords } from './sendMeterRecords'

/** A read that returns no records is only logged if it took this long. */
const SLOW_READ_MS = 15_000

/**
 * The result of an automatic sync doesn't open before Today's sync button has shown "Syncing" and the like for this time.
 * Otherwise nobody would understand why the result opens.
 */
const MIN_STATUS_MS = 6000

/** How long an automatic sync has to wait before its result may open. All values are in milliseconds. */
const remainingStatusMs = (searchMs: number, laterStepsMs: number) => {
  // However long the search takes, the button shows it only for this time.
  const shownSearchMs = Math.min(searchMs, SYNCBUTTON_STATUS_DELAY)
  return Math.max(0, MIN_STATUS_MS - shownSearchMs - laterStepsMs)
}

/** How long the steps of a sync have taken, in milliseconds. */
interface Durations {
  search: number
  connecting: number
  read: number
  /** The time for which the result doesn't open yet. */
  pause: number
}

interface ConnectionInfo {
  /** In milliseconds since the epoch. */
  connectedAt: number
  /** How many records the meter holds. */
  recordsCount: number
}

const logSync = (
  state: RootState,
  { count, hasReturnedOld }: MeterReadResult,
  { recordsCount }: ConnectionInfo,
  durations: Durations,
) => {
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

/**
 * Syncs the connected meter: reads its new records, sends them, and shows the result. Then sets the meter's clock, and
 * disconnects it.
 *
 * If the meter can't be read, the operation ends at once, and the rest is skipped (`untilCancelled`). If the records can't be
 * sent, they stay on the phone, and the meter is disconnected as usual.
 */
export const syncRecords =
  (operation: MeterOperation, connectionInfo: ConnectionInfo): AsyncAction<Promise<void>> =>
  async (dispatch, getState) => {
    const state = getState()
    const isManual = selectZeltoMeterManuallySyncing(state)
    const readStartedAt = Date.now()
    const result = await dispatch(readMeter(operation))

    const search = connectionInfo.connectedAt - Date.parse(selectStartConnectingDate(state))
    const connecting = readStartedAt - connectionInfo.connectedAt
    const read = Date.now() - readStartedAt
    const pause = isManual ? 0 : remainingStatusMs(search, connecting + read)
    logSync(state, result, connectionInfo, { search, connecting, read, pause })

    // If the app ends now, the records are sent at its next start.
    await wait(pause)
    await dispatch(sendMeterRecords(result.owner, { justRead: result.batch, isManual }))
    await setMeterClock(operation)
    await dispatch(disconnectMeter())
  }
