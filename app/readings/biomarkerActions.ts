import { type Biomarker } from '@zelto/experiences/biomarkers/biomarkerKind'
import { type GlucoseRequest } from '@zelto/wire/readings'

type MeasurementTime = GlucoseRequest['measurement_time'] | undefined

/**
 * The types of actions that ask the patient for a reading, in the order in which Today shows them. For an action that asks for
 * glucose at a certain time, the form opens with that time selected.
 */
const MEASUREMENT_TIMES = {
  'fasting blood glucose': 'FASTING',
  'pre-meal glucose': 'BEFORE_MEAL',
  'post-meal glucose': 'AFTER_MEAL',
  glucose: undefined,
  ketone: undefined,
  weight: undefined,
  'blood pressure': undefined,
  symptom: undefined,
} satisfies Record<string, MeasurementTime> & Record<Biomarker, MeasurementTime>

export const BIOMARKER_ACTIONS_ORDER = Object.keys(MEASUREMENT_TIMES)

export const measurementTimeOf = (type: string) =>
  (MEASUREMENT_TIMES as Record<string, MeasurementTime>)[type]
