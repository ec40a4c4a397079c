import { type GlucoseMeasurementTime } from './glucoseMeasurementTime'

/** A reading, a daily log or a note of the patient. */
export interface ActivityEntry {
  name: string
  /** "glucose", "ketone", "symptoms", "weight", "blood_pressure", "personal_note", or one with "_measurement". */
  type: string
  /** The time of day, as it is shown. */
  createdOn: string
  /** The time as the back end sent it. Readings that have just come from the meter have none. */
  originalCreatedOn?: string
  unitType: string
  /** The text of a note. */
  value: string | number
  /** How it came, such as "Logged" or "Synced", in the patient's language. */
  verb: string
  /** Absent for what can't be changed. */
  readingId?: number
  glucoseMeasurementTime?: GlucoseMeasurementTime
}

/** The entries of one day under its date ("2024-05-01"), which is a local day. */
export type ActivityDay = Record<string, ActivityEntry[]>
