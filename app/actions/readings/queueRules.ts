import { type QueuedReading } from '../../readings/QueuedReading'
import { type Connection, type InternetNews } from './connection'

// What becomes of a reading in the queue, by what has happened. Each function gives the reading as it is from then on:
// `QUEUED` is sent in a moment, `WAITING` stays until something else happens.

/**
 * A request with the reading begins. If the internet can be reached, the reading may have arrived from now on, whatever comes
 * after: a lost answer, or the end of the app.
 */
export const whenSent = (reading: QueuedReading, { internet }: Connection): QueuedReading => ({
  ...reading,
  status: 'SENDING',
  needsAttention: reading.needsAttention || internet === 'reached',
})

/**
 * The phone has told of the internet, or an answer has shown that it is reached. Whether a waiting reading is sent by itself
 * then depends on whether it needs the patient's attention, because it may have arrived or was refused:
 *
 * | the internet is            | needs no attention | needs attention                 |
 * | -------------------------- | ------------------ | ------------------------------- |
 * | `none`                     | waits              | waits                           |
 * | `maybe` or `reached`       | is sent            | waits, and the patient is asked |
 * | `back`: just reached again | is sent            | is sent                         |
 *
 * So a reading may arrive twice. The back end can tell, since its kind, time and numbers are the same.
 */
export const whenInternetIs = (news: InternetNews, reading: QueuedReading): QueuedReading => {
  const { status, needsAttention } = reading
  // The request has begun while the phone was still checking its connection. It may arrive from now on.
  if (status === 'SENDING') return { ...reading, needsAttention: needsAttention || news === 'back' }
  if (news === 'none') return { ...reading, status: 'WAITING' }
  return news === 'back' || !needsAttention ? { ...reading, status: 'QUEUED' } : reading
}

interface Failure {
  /** The HTTP status. Without one no answer has come. */
  status: number | undefined
  /** Whether the phone has lost the connection that the request was sent over. */
  isConnectionLost: boolean
  /** Whether the reading needed attention already before the request. */
  neededAttention: boolean
}

/**
 * The request has failed:
 *
 * | why                                                  | what becomes of the reading                       |
 * | ---------------------------------------------------- | ------------------------------------------------- |
 * | no answer has come, and the connection was lost      | is queued again, for the next connection          |
 * | no answer has come over a connection that is there   | waits, and needs attention if it may have arrived |
 * | the session has ended (401)                          | is sent after the next login, but only once       |
 * | the back end has refused the reading, or is at fault | waits, and needs attention                        |
 */
export const whenFailed = (
  reading: QueuedReading,
  { status, isConnectionLost, neededAttention }: Failure,
): QueuedReading => {
  if (!status) return { ...reading, status: isConnectionLost ? 'QUEUED' : 'WAITING' }
  if (status === 401 && !reading.hasEndedSession)
    return { ...reading, status: 'WAITING', needsAttention: neededAttention, hasEndedSession: true }
  return { ...reading, status: 'WAITING', needsAttention: true }
}

/** The session or the app has ended before the reading was sent, and the same person is back. */
export const whenRestored = (reading: QueuedReading): QueuedReading => ({
  ...reading,
  status: reading.needsAttention ? 'WAITING' : 'QUEUED',
})
