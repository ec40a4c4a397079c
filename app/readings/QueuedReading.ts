import { type BiomarkerReading } from '@zelto/experiences/biomarkers/BiomarkerHeader'
import { type BiomarkerReadingType } from './biomarkers'
import {
  GLUCOSE_DIABETIC_THRESHOLD_LOWER,
  GLUCOSE_EMERGENCY_THRESHOLD,
  GLUCOSE_HIGH_THRESHOLD,
} from './limits'

/** A reading that is waiting to be sent to the back end. */
export interface QueuedReading {
  /**
   * Identifies the reading, and also says when it was saved: the number of milliseconds since the epoch (`enteredAt`). Of two
   * readings that were saved at the same moment, the second one gets the next number.
   */
  id: string
  type: BiomarkerReadingType
  endpoint: string
  payload: Record<string, unknown>
  /** `QUEUED` readings are sent at once. `WAITING` ones need the internet, or the patient has to try again. */
  status: 'QUEUED' | 'SENDING' | 'WAITING'
  /**
   * Whether the reading may have arrived already, or was refused. The patient then has to send or delete it before entering the
   * next one of its kind. All other waiting readings are sent automatically (`actions/readings/queueRules.ts`).
   */
  needsAttention: boolean

  // The following may be set in any combination, and stay set.

  /** Whether the app has shown its own guidance, because the programme didn't respond in time. */
  hasGuidance?: true
  /** Whether a later reading has made the programme's guidance for this one harmful (`isOutdatedBy`). */
  isOutdated?: true
  /** Whether the back end has responded to this reading with the status 401, which has ended the session. */
  hasEndedSession?: true
}

/** When the reading was saved, in milliseconds since the epoch. */
export const enteredAt = ({ id }: QueuedReading) => Number(id)

/** When the reading was taken, in milliseconds since the epoch. */
export const takenAt = ({ payload }: QueuedReading) => Date.parse(String(payload.date))

/** Whether glucose is so low, or so high, that the patient needs guidance at once. */
export type GlucoseDanger = 'low' | 'high'

/** The danger that a glucose value in mg/dl shows. */
export const dangerOfGlucose = (glucose: number): GlucoseDanger | 'none' => {
  if (glucose < GLUCOSE_DIABETIC_THRESHOLD_LOWER) return 'low'
  return glucose > GLUCOSE_EMERGENCY_THRESHOLD ? 'high' : 'none'
}

/** The danger that a reading shows: always "none" unless it is a glucose reading. */
export const getGlucoseDanger = ({ type, payload }: QueuedReading) =>
  type === 'glucose-measurement' ? dangerOfGlucose(Number(payload.glucose)) : 'none'

/** A glucose value that needs guidance. Its fields have the names of the back end's guidance (`BiomarkerReading`). */
export interface GlucoseValue {
  /** In mg/dl. */
  value: number
  /** When it was measured, in milliseconds since the epoch. */
  occurred_on: number
}

/** The value of a glucose reading. */
export const glucoseValueOf = (reading: QueuedReading): GlucoseValue => ({
  value: Number(reading.payload.glucose),
  occurred_on: takenAt(reading),
})

const statusOf = (glucose: number) => {
  if (glucose < GLUCOSE_DIABETIC_THRESHOLD_LOWER) return 'low'
  return glucose > GLUCOSE_HIGH_THRESHOLD ? 'high' : undefined
}

/** What a question or guidance about a glucose reading shows above its text. Undefined for all other kinds of readings. */
export const glucoseHeadlineOf = (reading: QueuedReading): BiomarkerReading | undefined => {
  if (reading.type !== 'glucose-measurement') return undefined
  const glucose = glucoseValueOf(reading)
  return { ...glucose, type: 'blood_glucose', status: statusOf(glucose.value) }
}

/** The time of a reading without its seconds, which patients can't choose in the form. */
const minuteOf = (reading: QueuedReading) => Math.floor(takenAt(reading) / 60_000)

/**
 * Whether a reading that was entered later makes guidance for this one harmful. The guidance for low glucose is to take sugar,
 * although the patient may be at 450 by now; that for high glucose is to go on with all medications, although they may be at
 * 45.
 */
export const isOutdatedBy = (reading: QueuedReading, later: QueuedReading) => {
  if (later.type !== reading.type || minuteOf(later) < minuteOf(reading)) return false
  const isLaterLow = getGlucoseDanger(later) === 'low'
  if (getGlucoseDanger(reading) === 'low') return !isLaterLow
  return getGlucoseDanger(reading) === 'high' && isLaterLow
}
