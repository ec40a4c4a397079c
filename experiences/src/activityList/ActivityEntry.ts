import { type GlucoseMeasurementTime } from './glucoseMeasurementTime'

/** An entry of the activity list: a reading, a daily log or a note of the patient. */
export interface ActivityEntry {
  name: string
  /** "glucose", "ketone", "symptoms", "weight", "blood_pressure", "personal_note", or one with "_measurement". */
  type: string
  /** The time of day as it is shown, such as "7:05 AM". */
  createdOn: string
  /** The time as the back end sent it. Missing in readings that were just transferred from a meter. */
  originalCreatedOn?: string
  unitType: string
  /** The text of a note. */
  value: string | number
  /** How the entry was made, in the patient's language: "Synced" from a meter, or for example "Logged". */
  verb: string
  /** The id in the back end. Entries without one can't be changed. */
  readingId?: number
  glucoseMeasurementTime?: GlucoseMeasurementTime
}

/** A record with one property: the date of a day ("2024-05-01", in the phone's time zone), with the entries of that day. */
export type ActivityDay = Record<string, ActivityEntry[]>
