// What happens to a reading in the queue after each event. All functions return the changed reading.
//
// A `QUEUED` reading is sent in a moment. A `WAITING` one stays until another event queues it again. If it also needs the
// patient's attention, because it may have arrived or was refused, Today asks them to send or to delete it.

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
 * After news about the internet: from the phone, or `online` after any response of the back end.
 *
 * | the internet          | reading that needs no attention | reading that needs attention |
 * | --------------------- | ------------------------------- | ---------------------------- |
 * | `offline`             | waits                           | waits                        |
 * | `uncertain`, `online` | is queued                       | goes on waiting              |
 * | `backOnline`          | is queued                       | is queued                    |
 *
 * In the last case a reading may arrive twice. The back end recognizes it by its kind, time and numbers.
 */
export const afterInternetUpdate = (reading: QueuedReading, update: InternetUpdate): QueuedReading => {
  const { status, needsAttention } = reading
  // The request has started while the phone was still testing its connection. As in `afterRequestStart`, it may arrive now.
  if (status === 'SENDING') return { ...reading, needsAttention: needsAttention || update === 'backOnline' }

  if (update === 'offline') return { ...reading, status: 'WAITING' }
  return update === 'backOnline' || !needsAttention ? { ...reading, status: 'QUEUED' } : reading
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
