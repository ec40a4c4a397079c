import { type MeasurementTimeKey } from '@zelto/wire/history'

/** When glucose was measured. `OTHER` is any other time, or an unknown one. The patient can't select it. */
export const GLUCOSE_MEASUREMENT_TIME = {
  FASTING: 'FASTING',
  BEFORE_MEAL: 'BEFORE_MEAL',
  AFTER_MEAL: 'AFTER_MEAL',
  OTHER: 'OTHER',
} as const

export type GlucoseMeasurementTime = keyof typeof GLUCOSE_MEASUREMENT_TIME

/** The measurement times by the keys with which the back end sends them. */
const BY_KEY: Partial<Record<string, GlucoseMeasurementTime>> = {
  blood_glucose_morning_fasting: 'FASTING',
  blood_glucose_before_meal: 'BEFORE_MEAL',
  blood_glucose_after_meal: 'AFTER_MEAL',
} satisfies Partial<Record<MeasurementTimeKey, GlucoseMeasurementTime>>

export const parseGlucoseMeasurementTimeFromKey = (key: string): GlucoseMeasurementTime =>
  BY_KEY[key] ?? 'OTHER'
