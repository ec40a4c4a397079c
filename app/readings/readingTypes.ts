import { messages } from '@zelto/translations/messages'
import { WEIGHT_API_ENDPOINT } from '../api/endpoints'

/** The readings that a patient types in. `action` is the type of the biomarker actions that ask for them. */
export const READING_TYPES = {
  'glucose-measurement': {
    endpoint: '/api/v2/glucose',
    action: 'glucose',
    success: messages.glucoseSubmitSuccess,
  },
  'ketone-measurement': {
    endpoint: '/api/v2/ketones',
    action: 'ketone',
    success: messages.ketonesSubmitSuccess,
  },
  'weight-measurement': {
    endpoint: WEIGHT_API_ENDPOINT,
    action: 'weight',
    success: messages.weightSubmitSuccess,
  },
  'blood-pressure-measurement': {
    endpoint: '/api/v1/blood-pressure',
    action: 'blood pressure',
    success: messages.bloodPressureSubmitSuccess,
  },
  'symptom-measurement': {
    endpoint: '/api/v1/daily_log',
    action: 'symptom',
    success: messages.symptomsSubmitSuccess,
  },
} as const

export type BiomarkerReadingType = keyof typeof READING_TYPES

/** A value for each type of biomarker action. */
export const mapByAction = <Value>(valueOf: (type: BiomarkerReadingType) => Value) =>
  Object.fromEntries(
    Object.entries(READING_TYPES).map(([type, { action }]) => [
      action,
      valueOf(type as BiomarkerReadingType),
    ]),
  ) as Record<(typeof READING_TYPES)[BiomarkerReadingType]['action'], Value>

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
