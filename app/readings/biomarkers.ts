import { type Biomarker, getNormalizedBiomarker } from '@zelto/experiences/biomarkers/biomarkerKind'
import { type MessageDescriptor } from '@zelto/translations/message'
import { messages } from '@zelto/translations/messages'
import {
  BLOOD_PRESSURE_API_ENDPOINT,
  DAILY_LOG_API_ENDPOINT,
  GLUCOSE_API_ENDPOINT,
  KETONES_API_ENDPOINT,
  WEIGHT_API_ENDPOINT,
} from '../api/endpoints'
import {
  ADD_BLOOD_PRESSURE_ID,
  ADD_DAILY_LOG_ID,
  ADD_GLUCOSE_ID,
  ADD_KETONES_ID,
  ADD_WEIGHT_ID,
  type ScreenId,
} from '../navigation/screenIds'

interface BiomarkerUse {
  /** The type of the reading in the queue (`QueuedReading`). */
  readingType: string
  /** The address to which the reading is sent. */
  endpoint: string
  /** The fields of the request that contain numbers. */
  numbers: readonly string[]
  /** Shown once the reading has arrived. */
  submitSuccessMessage: MessageDescriptor
  /** The screen with the form for the reading. */
  formId: ScreenId
  /** The type of the task that asks for the reading. */
  taskType: string
  /** The label in the menu for adding readings. */
  menuLabel: MessageDescriptor
  /** The name in analytics events. */
  eventName: string
  /** Whether only patients on the reversal plan track it, and not those on a diabetes management plan. */
  isOnlyForReversal?: boolean
}

/**
 * The kinds of readings that patients type in. Their titles, colours and icons are in `biomarkerLooks` (`experiences`), because
 * this module loads before Login.
 */
export const BIOMARKERS = {
  glucose: {
    readingType: 'glucose-measurement',
    endpoint: GLUCOSE_API_ENDPOINT,
    numbers: ['glucose'],
    submitSuccessMessage: messages.glucoseSubmitSuccess,
    formId: ADD_GLUCOSE_ID,
    taskType: 'glucose_measurement',
    menuLabel: messages.glucose,
    eventName: 'Glucose',
  },
  ketone: {
    readingType: 'ketone-measurement',
    endpoint: KETONES_API_ENDPOINT,
    numbers: ['ketones'],
    submitSuccessMessage: messages.ketonesSubmitSuccess,
    formId: ADD_KETONES_ID,
    taskType: 'ketone_measurement',
    menuLabel: messages.ketones,
    eventName: 'Ketone',
    isOnlyForReversal: true,
  },
  weight: {
    readingType: 'weight-measurement',
    endpoint: WEIGHT_API_ENDPOINT,
    numbers: ['weight'],
    submitSuccessMessage: messages.weightSubmitSuccess,
    formId: ADD_WEIGHT_ID,
    taskType: 'weight_measurement',
    menuLabel: messages.weight,
    eventName: 'Weight',
  },
  'blood pressure': {
    readingType: 'blood-pressure-measurement',
    endpoint: BLOOD_PRESSURE_API_ENDPOINT,
    numbers: ['blood_pressure_top', 'blood_pressure_bottom'],
    submitSuccessMessage: messages.bloodPressureSubmitSuccess,
    formId: ADD_BLOOD_PRESSURE_ID,
    taskType: 'blood_pressure_measurement',
    menuLabel: messages.bloodPressure,
    eventName: 'Blood Pressure',
  },
  symptom: {
    readingType: 'symptom-measurement',
    endpoint: DAILY_LOG_API_ENDPOINT,
    numbers: [],
    submitSuccessMessage: messages.symptomsSubmitSuccess,
    formId: ADD_DAILY_LOG_ID,
    taskType: 'symptoms',
    menuLabel: messages.dailyLog,
    eventName: 'Daily Log',
    isOnlyForReversal: true,
  },
} as const satisfies Record<Biomarker, BiomarkerUse>

export type BiomarkerReadingType = (typeof BIOMARKERS)[Biomarker]['readingType']

/** All kinds of readings. */
const kinds = Object.keys(BIOMARKERS) as Biomarker[]

/** The kind of reading to which a type in the queue belongs. */
export const kindOfReading = (type: BiomarkerReadingType) =>
  kinds.find(kind => BIOMARKERS[kind].readingType === type)!

/** Makes a record with a value for each kind of reading. */
export const mapByBiomarker = <Value>(valueOf: (type: BiomarkerReadingType) => Value) =>
  Object.fromEntries(kinds.map(kind => [kind, valueOf(BIOMARKERS[kind].readingType)])) as Record<
    Biomarker,
    Value
  >

/** Finds a kind of reading by any name that the back end uses for it (`getNormalizedBiomarker`), or returns undefined. */
export const biomarkerOf = (alias: string): BiomarkerUse | undefined => {
  const kind = getNormalizedBiomarker(alias)
  return kind ? BIOMARKERS[kind] : undefined
}
