import { type BiomarkerReadingType } from './biomarkers'
import { GLUCOSE_DIABETIC_THRESHOLD_LOWER, GLUCOSE_EMERGENCY_THRESHOLD } from './limits'

/** A reading on its way to the back end. */
export interface QueuedReading {
  /** The time at which it was saved, or the next number that was free. */
  id: string
  type: BiomarkerReadingType
  endpoint: string
  payload: Record<string, unknown>
  /** `QUEUED`: is sent in a moment. `WAITING`: for the internet, or for the patient to try again. */
  status: 'QUEUED' | 'SENDING' | 'WAITING'
  /**
   * Whether it may have arrived, or was refused. Then the patient has to send or delete it before the next of its kind. Any
   * other that waits is sent by itself (`actions/readings/queueRules.ts`).
   */
  needsAttention: boolean
  /** Whether the app has opened its own guidance, since the programme didn't answer in time. */
  hasGuidance?: true
  /** Whether a value has followed with which the programme's guidance for this one may do harm (`isOutdatedBy`). */
  isOutdated?: true
  /** Whether a session has ended because the back end has answered 401 to this reading. */
  hasEndedSession?: true
}

/** When the reading was saved, in milliseconds since the epoch. */
export const enteredAt = ({ id }: QueuedReading) => Number(id)

/** When the reading was taken, in milliseconds since the epoch. */
export const takenAt = ({ payload }: QueuedReading) => Date.parse(String(payload.date))

/** Glucose so low, or so high, that nobody may be without guidance. */
export type GlucoseDanger = 'low' | 'high'

/** By the patient's glucose. Any other kind of reading has none. */
export const dangerOf = ({ type, payload }: QueuedReading): GlucoseDanger | 'none' => {
  if (type !== 'glucose-measurement') return 'none'
  const glucose = Number(payload.glucose)
  if (glucose < GLUCOSE_DIABETIC_THRESHOLD_LOWER) return 'low'
  return glucose > GLUCOSE_EMERGENCY_THRESHOLD ? 'high' : 'none'
}

/** Readings are compared by the minute: whoever picks a time in the form picks no seconds. */
const minuteOf = (reading: QueuedReading) => Math.floor(takenAt(reading) / 60_000)

/**
 * Whether a reading that was entered later makes guidance for this one harmful: sugar for somebody who is at 450 by now, or
 * "Continue taking any medications" for somebody who is at 45.
 */
export const isOutdatedBy = (reading: QueuedReading, later: QueuedReading) => {
  if (later.type !== reading.type || minuteOf(later) < minuteOf(reading)) return false
  const isLaterLow = dangerOf(later) === 'low'
  if (dangerOf(reading) === 'low') return !isLaterLow
  return dangerOf(reading) === 'high' && isLaterLow
}
