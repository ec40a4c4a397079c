import { isDeepEqual } from '@zelto/utils/values'
import { getGlucoseDanger, type QueuedReading } from '../../readings/QueuedReading'
import { type AsyncAction } from '../../store/actions'
import { updateQueuedBiometricReading } from '../../store/creators/biometrics'
import { selectIsLoggedIn } from '../../store/slices/auth'
import {
  queuedReadingsSelector,
  selectQueuedBiomarkerReadings,
  sendingReadingsSelector,
} from '../../store/slices/biometrics'
import { sessionCheck } from '../sessionCheck'
import { currentConnection, type InternetNews, isLost } from './connection'
import { openResponse } from './openResponse'
import { whenInternetIs } from './queueRules'
import { sendBiometricRequest } from './sendBiometricRequest'

/**
 * How long a reading is queued before it is sent. Android says `maybe` of each new connection until it has checked it. Readings
 * wait for that, since over a checked one the app knows whether they may have arrived.
 */
const DELAYS_MS = { reached: 100, maybe: 1500 }

/** Phones open only a few connections to a host. More requests would time out while they wait for one. */
const MAX_SENDING = 5

/** Queues the waiting readings that are sent by themselves now, or has all of them wait: `whenInternetIs` has the rules. */
export const followInternet =
  (news: InternetNews): AsyncAction =>
  (dispatch, getState) => {
    for (const reading of selectQueuedBiomarkerReadings(getState())) {
      const changed = whenInternetIs(news, reading)
      if (!isDeepEqual(changed, reading)) dispatch(updateQueuedBiometricReading(changed))
    }
    dispatch(sendQueuedReadings())
  }

const send =
  (reading: QueuedReading): AsyncAction<Promise<void>> =>
  async (dispatch, getState) => {
    const isSameSession = sessionCheck(getState)
    const { isAnswered, nextLocation } = await dispatch(sendBiometricRequest(reading))
    if (!isSameSession()) return
    // Any answer shows that the internet is reached, whatever the phone says.
    if (isAnswered) dispatch(followInternet('reached'))
    if (nextLocation) dispatch(openResponse(nextLocation, getGlucoseDanger(reading)))
  }

/** Sends as many of the queued readings as there is room for. They are `SENDING` at once, so no later call sends them again. */
const sendNext = (): AsyncAction => (dispatch, getState) => {
  const free = MAX_SENDING - sendingReadingsSelector(getState()).length
  const next = queuedReadingsSelector(getState()).slice(0, Math.max(free, 0))
  for (const reading of next) void dispatch(send(reading))
}

/**
 * Sends the queued readings after a moment. Without a connection they wait. To be called after each change of the queue, also
 * when a request has ended: then there is room for the next.
 */
export const sendQueuedReadings = (): AsyncAction => (dispatch, getState) => {
  if (!queuedReadingsSelector(getState()).length) return
  const connection = currentConnection()
  if (connection.internet === 'none') {
    dispatch(followInternet('none'))
    return
  }
  setTimeout(() => {
    // The news of the next connection has started a wait of its own (`followInternet`).
    if (isLost(connection)) return
    // A dialog that is still open after a logout may have queued a reading. It is sent after the next login.
    if (selectIsLoggedIn(getState())) dispatch(sendNext())
  }, DELAYS_MS[connection.internet])
}
