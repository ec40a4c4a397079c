import { wait } from '@zelto/utils/wait'
import {
  logEventZeltoMeterAllReadings,
  logEventZeltoMeterSyncStatusBreakdown,
} from '../../analytics/meterEvents'
import { SYNCBUTTON_STATUS_DELAY } from '../../constants'
import { type AsyncAction } from '../../store/actions'
import { selectUserId, selectZeltoId } from '../../store/slices/user'
import {
  selectStartConnectingDate,
  selectZeltoMeterConnectedSerialNumber,
  selectZeltoMeterDiscoveredDeviceIdentifier,
  selectZeltoMeterManuallySyncing,
} from '../../store/slices/zeltoMeter'
import { disconnectMeter } from './endMeterUse'
import { setMeterClock } from './meterClock'
import { type MeterUse } from './meterUse'
import { readMeter } from './readMeter'
import { sendMeterRecords } from './sendMeterRecords'

/** A read without records is only logged if it took so long. */
const SLOW_READ_MS = 15_000
/** Before the result of a sync that has begun by itself opens, people see on Today's button for so long what brings it. */
const SHOWN_SYNC_MS = 6000

interface Connection {
  /** In milliseconds since the epoch. */
  connectedAt: number
  /** How many records the meter holds. */
  recordsCount: number
}

/** Reads the connected meter, sends what is new, and shows it. Then the clock of the meter is set, and its use ends. */
export const syncRecords =
  (use: MeterUse, { connectedAt, recordsCount }: Connection): AsyncAction<Promise<void>> =>
  async (dispatch, getState) => {
    const state = getState()
    const isManual = selectZeltoMeterManuallySyncing(state)
    const askedAt = Date.now()
    const { owner, entry, count, hasRepeated } = await dispatch(readMeter(use))

    const lookingForMeter = connectedAt - Date.parse(selectStartConnectingDate(state))
    const connecting = askedAt - connectedAt
    const syncing = Date.now() - askedAt
    // The button shows the search for two seconds at most, however long it takes.
    const shown = Math.min(lookingForMeter, SYNCBUTTON_STATUS_DELAY) + connecting + syncing
    const pauseMs = isManual ? 0 : Math.max(0, SHOWN_SYNC_MS - shown)

    const readings = {
      zeltoId: selectZeltoId(state),
      userId: selectUserId(state),
      serialNumber: selectZeltoMeterConnectedSerialNumber(state),
      deviceIdentifier: selectZeltoMeterDiscoveredDeviceIdentifier(state),
      readingsSynced: count,
    }
    if (hasRepeated) logEventZeltoMeterAllReadings(readings)
    if (count || syncing >= SLOW_READ_MS)
      logEventZeltoMeterSyncStatusBreakdown({
        ...readings,
        deviceReadingsCount: recordsCount,
        manualSyncing: isManual,
        lookingForMeter,
        connecting,
        // Analytics knows the time of the read by two names.
        syncing,
        timeElapsed: syncing,
        timeoutDelay: pauseMs,
      })

    // The records are on the phone by now, and the app sends them later if it ends here.
    await wait(pauseMs)
    await dispatch(sendMeterRecords(owner, entry, isManual))
    await setMeterClock(use)
    await dispatch(disconnectMeter())
  }
