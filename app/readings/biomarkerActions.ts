import { type GlucoseRequest } from '@zelto/wire/readings'

/**
 * The types of biomarker actions, in the order in which they are shown. Some ask for glucose at a certain time, which their
 * form then has selected.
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
} satisfies Record<string, GlucoseRequest['measurement_time'] | undefined>

export const BIOMARKER_ACTIONS_ORDER = Object.keys(MEASUREMENT_TIMES)

export const measurementTimeOf = (type: string): GlucoseRequest['measurement_time'] | undefined =>
  (MEASUREMENT_TIMES as Record<string, GlucoseRequest['measurement_time'] | undefined>)[type]
