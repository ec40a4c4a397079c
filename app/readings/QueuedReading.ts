import { type BiomarkerReadingType } from './biomarkers'
import { GLUCOSE_DIABETIC_THRESHOLD_LOWER } from './limits'

/** A reading on its way to the back end. */
export interface QueuedReading {
  /** The time at which it was saved, or the next number that was free. */
  id: string
  type: BiomarkerReadingType
  endpoint: string
  payload: Record<string, unknown>
  /** One with an error waits for the internet, or for the patient to try again. */
  status: 'QUEUED' | 'SENDING' | 'ERROR'
  /** Whether it may have arrived, or was refused (`actions/readings/whatFollows.ts`). */
  hasPreviouslyFailed: boolean
  /** Whether the app has opened its own guidance, since the programme didn't answer in time. */
  hasGuidance?: true
  /** Whether the back end has refused the session when this was sent. */
  hasEndedSession?: true
}

/** When the reading was saved, in milliseconds since the epoch. */
export const enteredAt = ({ id }: QueuedReading) => Number(id)

/** When the reading was taken, in milliseconds since the epoch. */
export const takenAt = ({ payload }: QueuedReading) => Date.parse(String(payload.date))

export const isLowGlucose = ({ type, payload }: QueuedReading) =>
  type === 'glucose-measurement' && Number(payload.glucose) < GLUCOSE_DIABETIC_THRESHOLD_LOWER

/** Whether the patient has to deal with it before the next of its kind. One that only waits for the internet goes by itself. */
export const needsAttention = ({ hasPreviouslyFailed }: QueuedReading) => hasPreviouslyFailed
