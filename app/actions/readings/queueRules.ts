// The states of a reading in the queue, and what each event changes. All functions return the changed reading.
//
// | `status`  | `needsAttention` | the reading                                                                              |
// | --------- | ---------------- | ---------------------------------------------------------------------------------------- |
// | `QUEUED`  | false or true    | is sent in a moment                                                                      |
// | `SENDING` | false            | is being sent by a phone that may not be online, so it counts as not arrived             |
// | `SENDING` | true             | is being sent, and may already have arrived                                              |
// | `WAITING` | false            | is sent by the app as soon as the internet works                                         |
// | `WAITING` | true             | may have arrived, or was refused. Today asks the patient whether to send or to delete it |

import { type QueuedReading } from '../../readings/QueuedReading'
import { type Connection, type InternetUpdate } from './connection'

/**
 * After the start of a request. If the phone is online, the reading may arrive from now on, even if the response gets lost or
 * the app ends. So it needs attention until there is a response.
 */
export const afterRequestStart = (reading: QueuedReading, { status }: Connection): QueuedReading => ({
  ...reading,
  status: 'SENDING',
  needsAttention: reading.needsAttention || status === 'online',
})

/**
 * After a report of the phone about the internet, or `online` after any response of the back end.
 *
 * | the internet          | reading that needs no attention | reading that needs attention |
 * | --------------------- | ------------------------------- | ---------------------------- |
 * | `offline`             | waits                           | waits                        |
 * | `uncertain`, `online` | is queued                       | goes on waiting              |
 * | `backOnline`          | is queued                       | is queued                    |
 *
 * A reading that needs attention isn't sent again after each `online`: one that is always refused would be sent without end,
 * since every response leads to another `online`. After `backOnline` it gets a single try. Should it arrive twice by that, the
 * back end recognizes it by its kind, time and numbers.
 */
export const afterInternetUpdate = (reading: QueuedReading, update: InternetUpdate): QueuedReading => {
  const { status, needsAttention } = reading
  // If the phone was offline or uncertain at the start of the request, the reading may arrive from now on (see
  // `afterRequestStart`). `online` doesn't show that: after a response to another reading, the phone may still be uncertain.
  if (status === 'SENDING') return { ...reading, needsAttention: needsAttention || update === 'backOnline' }

  if (update === 'offline') return { ...reading, status: 'WAITING' }
  const isSentAgain = !needsAttention || update === 'backOnline'
  return isSentAgain ? { ...reading, status: 'QUEUED' } : reading
}

interface Failure {
  /** The HTTP status. Undefined if there was no response. */
  httpStatus: number | undefined
  /** Whether the phone has lost the connection that the request was sent over. */
  isConnectionLost: boolean
  /** The reading's `needsAttention` before `afterRequestStart`. */
  neededAttentionBefore: boolean
}

/**
 * After a failed request:
 *
 * | failure                                      | status    | needs attention              |
 * | -------------------------------------------- | --------- | ---------------------------- |
 * | no response, and the connection was lost     | `QUEUED`  | if it may have arrived       |
 * | no response over a connection that is intact | `WAITING` | if it may have arrived       |
 * | first 401, which ends the session            | `WAITING` | if it did before the request |
 * | any other error status                       | `WAITING` | yes                          |
 *
 * So after the first 401, the reading is sent again once the patient has logged in. After a second one it waits for them to
 * press "Try Again". Otherwise a reading that always gets a 401 would end each new session.
 */
export const afterFailure = (reading: QueuedReading, failure: Failure): QueuedReading => {
  const { httpStatus, isConnectionLost, neededAttentionBefore } = failure
  if (!httpStatus) return { ...reading, status: isConnectionLost ? 'QUEUED' : 'WAITING' }
  if (httpStatus === 401 && !reading.hasEndedSession)
    return { ...reading, status: 'WAITING', needsAttention: neededAttentionBefore, hasEndedSession: true }
  return { ...reading, status: 'WAITING', needsAttention: true }
}

/** After the patient has come back, if their session or the app had ended before the reading was sent. */
export const afterRestore = (reading: QueuedReading): QueuedReading => ({
  ...reading,
  status: reading.needsAttention ? 'WAITING' : 'QUEUED',
})
