import { isDeepEqual } from '@zelto/utils/values'
import { type QueuedReading } from '../../readings/QueuedReading'
import { type AsyncAction } from '../../store/actions'
import { updateQueuedBiometricReading } from '../../store/creators/biometrics'
import { selectIsLoggedIn } from '../../store/slices/auth'
import {
  queuedReadingsSelector,
  selectQueuedBiomarkerReadings,
  sendingReadingsSelector,
} from '../../store/slices/biometrics'
import { currentConnection, type InternetUpdate, isConnectionLost } from './connection'
import { noteMissingAnswer, openResponse } from './openResponse'
import { afterInternetUpdate } from './queueRules'
import { sendBiometricRequest } from './sendBiometricRequest'

/**
 * How long a reading stays in the queue before it is sent. On an `uncertain` connection the delay gives Android time to test
 * it: only while the phone is `online` does the app assume that a reading without a response may have arrived.
 */
const DELAYS_MS = { online: 100, uncertain: 1500 }

/** Phones open only a few connections to the same server. Further requests would wait for one, and time out meanwhile. */
const MAX_REQUESTS = 5

/** Changes the status of all readings by the rules of `afterInternetUpdate`. */
const updateReadings =
  (update: InternetUpdate): AsyncAction =>
  (dispatch, getState) => {
    for (const reading of selectQueuedBiomarkerReadings(getState())) {
      const changed = afterInternetUpdate(reading, update)
      if (isDeepEqual(changed, reading)) continue
      dispatch(updateQueuedBiometricReading(changed))
      // Without any connection, no answer will come in time. `offline` may also be an iPhone that is still testing its connection.
      const isUnconnected = currentConnection().type === 'none'
      if (isUnconnected && changed.status === 'WAITING') void dispatch(noteMissingAnswer(reading, 'failed'))
    }
  }

/**
 * Sends a reading, and opens what the back end responds with. Other readings that were waiting are queued again, since any
 * response shows that the internet works, whatever the phone reports. A response that comes after a logout counts as none
 * (`load`).
 */
const sendReading =
  (reading: QueuedReading): AsyncAction<Promise<void>> =>
  async dispatch => {
    const { hasResponse, nextLocation } = await dispatch(sendBiometricRequest(reading))
    if (hasResponse) dispatch(applyInternetUpdate('online'))
    if (nextLocation) dispatch(openResponse(nextLocation, reading))
  }

/** Sends as many readings as `MAX_REQUESTS` allows. Their status becomes `SENDING` at once, so that none is sent twice. */
const sendNextReadings = (): AsyncAction => (dispatch, getState) => {
  const freeRequests = Math.max(0, MAX_REQUESTS - sendingReadingsSelector(getState()).length)
  const nextReadings = queuedReadingsSelector(getState()).slice(0, freeRequests)
  for (const reading of nextReadings) void dispatch(sendReading(reading))
}

/**
 * Sends the readings with the status `QUEUED` after a short delay. If the phone is offline, they wait for the internet instead.
 * `ProcessBiomarkerQueue` calls this after each change of the queue. The end of a request is one, too, and makes room for the
 * next reading.
 */
export const sendQueuedReadings = (): AsyncAction => (dispatch, getState) => {
  if (!queuedReadingsSelector(getState()).length) return
  const connection = currentConnection()
  if (connection.status === 'offline') {
    dispatch(updateReadings('offline'))
    return
  }
  setTimeout(() => {
    // `applyInternetUpdate` has started another delay for the new connection.
    if (isConnectionLost(connection)) return
    // A dialog that stays open after a logout can still queue a reading. `keepUnsentReadings` has stored it for the next login of
    // the same patient.
    if (selectIsLoggedIn(getState())) dispatch(sendNextReadings())
  }, DELAYS_MS[connection.status])
}

/**
 * To be called with each update of `listenToInternet`. Decides which readings wait and which are queued, and sends the latter.
 */
export const applyInternetUpdate =
  (update: InternetUpdate): AsyncAction =>
  dispatch => {
    dispatch(updateReadings(update))
    dispatch(sendQueuedReadings())
  }
