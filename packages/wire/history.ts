export type MeasurementTimeKey =
  | 'blood_glucose_morning_fasting'
  | 'blood_glucose_before_meal'
  | 'blood_glucose_after_meal'
  | 'blood_glucose_other'

/** A reading or a log of the patient's history. */
export interface HistoryEntry {
  /** Absent for what can't be changed. */
  activity_id?: number
  activity_name: string
  activity_type_id: 'glucose' | 'ketone' | 'weight' | 'blood_pressure' | 'symptoms' | 'personal_note'
  /**
   * With the name of a zone and its offset ("2024-05-01 08:30:00 GMT-0700"). The zone is the patient's, or the back end's own for
   * notes and synced readings.
   */
  occurred_on: string
  unit_types_string: string
  value: string | number
  /** How it came, such as "Logged" or "Synced", in the patient's language. */
  verb_for_activity: string
  measurement_time_key?: MeasurementTimeKey
}

/** The entries of one day under its date ("2024-05-01"). */
export type HistoryDay = Record<string, HistoryEntry[]>

/** GET /api/v1/history?limit=14: the newest days that have entries, newest first. */
export interface HistoryAnswer {
  data: HistoryDay[]
  /** The whole address of the page before these days. */
  next: string | null
}
