import { type NetworkState } from '@zelto/platform/network'
import { needsAttention, type QueuedReading } from '../../readings/QueuedReading'

/*
 * What becomes of a reading that isn't sent yet:
 *
 *                                    can't have arrived             may have arrived (`hasPreviouslyFailed`)
 *     there is no line               waits ("ERROR")                waits
 *     the line is doubtful           is tried                       waits for a good one, or for "Try Again"
 *     the line is good               is sent                        is sent if it has just come back, not when Today opens
 *     no answer has come             waits for a better line, or    waits for the patient, or for a good line to come back
 *                                    until another one is answered
 *     was refused with the session   goes after the login, once     is again what it was before it was sent, once
 *     was refused otherwise          belongs to the right now       waits likewise
 *     the app or session has ended   is sent                        waits likewise
 */

/**
 * How good the line is. It is doubtful while the phone says that a connection doesn't reach the internet: some workplaces,
 * filters and VPNs block only its check.
 */
export enum Line {
  None,
  Doubtful,
  Good,
}

export const lineOf = ({ type, isReachable }: NetworkState) => {
  if (isReachable) return Line.Good
  return isReachable === null || type === 'none' || type === 'unknown' ? Line.None : Line.Doubtful
}

/** Over a good line it may have arrived from now on, whatever comes after: a lost answer, or the end of the app. */
export const whenSent = (reading: QueuedReading, line: Line): QueuedReading => ({
  ...reading,
  status: 'SENDING',
  hasPreviouslyFailed: reading.hasPreviouslyFailed || line === Line.Good,
})

/** `isChange` is false until it is first known, after Today has opened, whether the internet can be reached. */
export const whenLineChanges = (
  reading: QueuedReading,
  { before, now, isChange }: { before: Line; now: Line; isChange: boolean },
): QueuedReading => {
  if (reading.status === 'SENDING') return whenSent(reading, now)
  if (now === Line.None) return { ...reading, status: 'ERROR' }
  const goes = now > before && (!needsAttention(reading) || (now === Line.Good && isChange))
  return goes ? { ...reading, status: 'QUEUED' } : reading
}

/** An answer to another reading, over a doubtful line, has shown that the internet is there after all. */
export const whenAnotherIsAnswered = (reading: QueuedReading): QueuedReading =>
  reading.status === 'ERROR' && !needsAttention(reading) ? { ...reading, status: 'QUEUED' } : reading

/** `before` is what it was before it was sent. Without a status no answer has come. */
export const whenNotTaken = (
  reading: QueuedReading,
  before: QueuedReading,
  status?: number,
): QueuedReading => {
  if (!status) return { ...reading, status: 'ERROR' }
  // It was refused with the session, so it hasn't arrived. But one that is always refused would end each session.
  if (status === 401 && !before.hasEndedSession)
    return {
      ...reading,
      status: 'ERROR',
      hasPreviouslyFailed: before.hasPreviouslyFailed,
      hasEndedSession: true,
    }
  return { ...reading, status: 'ERROR', hasPreviouslyFailed: true }
}

/** It was left by an earlier session, or before the app has ended. */
export const whenRestored = (reading: QueuedReading): QueuedReading => ({
  ...reading,
  status: needsAttention(reading) ? 'ERROR' : 'QUEUED',
})
