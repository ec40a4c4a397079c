import { type BiomarkerReading } from '@zelto/experiences/biomarkers/BiomarkerHeader'
import {
  GLUCOSE_DIABETIC_THRESHOLD_LOWER,
  GLUCOSE_EMERGENCY_THRESHOLD,
  GLUCOSE_HIGH_THRESHOLD,
  KETONES_EMERGENCY_THRESHOLD,
} from '@zelto/utils/readingThresholds'
import { type BiomarkerReadingType } from './biomarkers'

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
   * Whether the reading may have arrived already, or was refused. The patient then has to send or delete it. All other waiting readings
   * are sent automatically (`actions/readings/queueRules.ts`).
   */
  needsAttention: boolean
  /** Whether the back end has responded to this reading with the status 401, which has ended the session. */
  hasEndedSession?: true
}

/**
 * Whether the patient has to deal with a reading before they can enter the next one of its kind. That of glucose never waits: the patient
 * may need guidance about it.
 */
export const isBlocking = ({ type, needsAttention }: QueuedReading) =>
  needsAttention && type !== 'glucose-measurement'

/** When the reading was saved, in milliseconds since the epoch. */
export const enteredAt = ({ id }: QueuedReading) => Number(id)

/** When the reading was taken, in milliseconds since the epoch. */
export const takenAt = ({ payload }: QueuedReading) => Date.parse(String(payload.date))

/** What the patient needs guidance about at once: low glucose, very high glucose, or high ketones. With very high ones they have to call 911. */
export type GlucoseDanger = 'low' | 'high' | 'ketones' | 'veryHighKetones'

/** The danger that a glucose value in mg/dl shows. */
export const dangerOfGlucose = (glucose: number) => {
  if (glucose < GLUCOSE_DIABETIC_THRESHOLD_LOWER) return 'low'
  return glucose > GLUCOSE_EMERGENCY_THRESHOLD ? 'high' : 'none'
}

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

/**
 * What a question or guidance about a reading shows above its text, if that is glucose, a blood pressure or dangerously high ketones.
 * Undefined for all other readings.
 */
export const glucoseHeadlineOf = (reading: QueuedReading): BiomarkerReading | undefined => {
  if (reading.type === 'ketone-measurement') {
    const value = Number(reading.payload.ketones)
    const isHigh = value > KETONES_EMERGENCY_THRESHOLD
    return isHigh ? { value, occurred_on: takenAt(reading), type: 'ketone', status: 'high' } : undefined
  }
  if (reading.type === 'blood-pressure-measurement') {
    const { blood_pressure_top, blood_pressure_bottom } = reading.payload
    return {
      type: 'blood_pressure',
      value: Number(blood_pressure_top),
      diastolic: Number(blood_pressure_bottom),
      occurred_on: takenAt(reading),
    }
  }
  if (reading.type !== 'glucose-measurement') return undefined
  const glucose = glucoseValueOf(reading)
  return { ...glucose, type: 'blood_glucose', status: statusOf(glucose.value) }
}
