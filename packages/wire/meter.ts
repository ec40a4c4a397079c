import type { MeasurementTimeKey } from './history'

/** The times that glucose can be measured at. */
type MeasurementTime = 'FASTING' | 'BEFORE_MEAL' | 'AFTER_MEAL'

/** A reading of the blood meter. */
export interface MeterReadingPayload {
  reading_type: 'glucose' | 'ketone'
  /** In milliseconds since the epoch. */
  occurred_on: number
  /** Glucose in mg/dL, ketones in mmol/L. */
  value: number
  /** Ketones have it, too. */
  glucose_measurement_time: MeasurementTime
}

/** POST /api/v3/biomarkers */
export interface MeterReadingsRequest {
  input_source: 'Zelto Meter'
  readings: MeterReadingPayload[]
}

interface MeterRecord {
  id: number
  /** A date and time in the ISO format, or in milliseconds since the epoch. */
  occurred_on: string | number
  value: number | string
}

/** `key` names the guidance that the patient needs. */
export interface SafetyFeedbackItem {
  key: string
  value: number
  /** A date and time in the ISO format, or in milliseconds since the epoch. */
  occurred_on: string | number
}

export interface MeterReadingsAnswer {
  glucose_records?: (MeterRecord & { key: MeasurementTimeKey })[]
  ketone_records?: MeterRecord[]
  errors?: unknown[]
  safety_guidance?: SafetyFeedbackItem[]
}

/** PUT /api/v2/glucose changes when a reading was measured. */
export interface MeasurementTimeRequest {
  /** 0 for a reading whose id isn't known. */
  reading_id: number
  measurement_time: MeasurementTime
}
