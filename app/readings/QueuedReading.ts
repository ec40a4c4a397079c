import { type BiomarkerReadingType } from './biomarkers'

/** A reading on its way to the back end. */
export interface QueuedReading {
  id: string
  type: BiomarkerReadingType
  endpoint: string
  payload: Record<string, unknown>
  /** One with an error waits for the internet, or for the patient to try again. */
  status: 'QUEUED' | 'SENDING' | 'ERROR'
  hasPreviouslyFailed: boolean
}

/** When the reading was taken, in milliseconds since the epoch. */
export const takenAt = ({ payload }: QueuedReading) => Date.parse(String(payload.date))
