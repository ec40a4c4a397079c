import { slice } from '../slice'

export type BiomarkerReadingType =
  | 'weight-measurement'
  | 'glucose-measurement'
  | 'ketone-measurement'
  | 'blood-pressure-measurement'
  | 'symptom-measurement'

/** A reading on its way to the back end. */
export interface QueuedReading {
  id: string
  type: BiomarkerReadingType
  endpoint: string
  payload: Record<string, unknown>
  status: 'QUEUED' | 'SENDING' | 'ERROR'
  hasPreviouslyFailed: boolean
}

export interface BiometricsSliceState {
  isFetching: boolean
  messages: Record<string, string>
  queuedReadings: QueuedReading[]
  error: null
  /** In pounds. */
  currentWeight?: number
}

export const initialBiometricsState: BiometricsSliceState = {
  isFetching: false,
  messages: {},
  queuedReadings: [],
  error: null,
}

export const biometrics = slice(initialBiometricsState)
