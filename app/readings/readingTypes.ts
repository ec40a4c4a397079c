import { messages } from '@zelto/translations/messages'

/**
 * The kinds of readings that a patient types in. `action` is the type of the biomarker actions that ask for such a
 * reading.
 */
export const READING_TYPES = {
  'weight-measurement': {
    endpoint: '/api/v1/weight',
    action: 'weight',
    success: messages.weightSubmitSuccess,
  },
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
export type BiomarkerActionType = (typeof READING_TYPES)[BiomarkerReadingType]['action']
