import { type GlucoseMeasurementTime } from '../activityList/glucoseMeasurementTime'

/** A reading that the last sync of the meter brought to the back end. */
export interface SyncedReading {
  id: number
  reading_type: 'glucose' | 'ketone'
  value: number
  /** In milliseconds since the epoch. */
  occurred_on: number
  /** Absent for ketones. */
  glucose_measurement_time?: GlucoseMeasurementTime
}
