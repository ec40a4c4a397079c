import { wait } from '@zelto/utils/wait'
import { SYNCBUTTON_STATUS_DELAY } from '../../constants'
import { dangerOf } from '../../readings/KnownValue'
import { type AsyncAction } from '../../store/actions'
import { selectStartConnectingDate, selectZeltoMeterManuallySyncing } from '../../store/slices/zeltoMeter'
import { disconnectMeter } from './disconnectMeter'
import { logSync } from './logSync'
import { setMeterClock } from './meterClock'
import { type MeterOperation } from './meterOperation'
import { valuesOf } from './meterReadings'
import { readMeter } from './readMeter'
import { sendMeterRecords } from './sendMeterRecords'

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

interface ConnectionInfo {
  /** In milliseconds since the epoch. */
  connectedAt: number
  /** How many records the meter holds. */
  recordsCount: number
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
    // With a dangerous value, the person would otherwise read the app's own guidance first, and then that of the programme.
    const isUrgent = valuesOf(result.batch).some(value => dangerOf(value) !== 'none')
    const pause = isManual || isUrgent ? 0 : remainingStatusMs(search, connecting + read)
    logSync(state, {
      ...result,
      recordsCount: connectionInfo.recordsCount,
      durations: { search, connecting, read, pause },
    })

    // If the app ends now, the records are sent at its next start.
    await wait(pause)
    await dispatch(sendMeterRecords(result.owner, { justRead: result.batch, isManual }))
    await setMeterClock(operation)
    await dispatch(disconnectMeter())
  }
