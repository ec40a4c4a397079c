import type { HistoryEntry, MeasurementTimeKey } from '@zelto/wire/history'
import type { Person } from '../people'
import { perPerson } from '../perPerson'
import { HttpError } from '../server/HttpError'
import { createSampleReadings } from './sampleReadings'

/** The types of readings, by their names in the history. Daily logs and personal notes count as readings, too. */
export type ReadingType = HistoryEntry['activity_type_id']

/** The fields that the app has sent for the reading. */
export type ReadingBody = Record<string, unknown> & {
  /** The patient's local time with its offset, such as "2026-03-02T08:30:00-07:00". */
  date: string
}

export interface Reading {
  id: number
  type: ReadingType
  /** Whether it came from a blood meter. */
  isSynced?: boolean
  body: ReadingBody
}
export type NewReading = Omit<Reading, 'id'>

export const LOCAL_TIME = /^\d{4}-\d\d-\d\dT\d\d:\d\d:\d\d[+-]\d\d:\d\d$/

/** The fields with the numbers of each type, and the lowest and highest value that patients can enter. */
export const NUMBERS: Record<ReadingType, Record<string, readonly [min: number, max: number]>> = {
  weight: { weight: [50, 600] },
  glucose: { glucose: [10, 600] },
  ketone: { ketones: [0, 9] },
  blood_pressure: { blood_pressure_top: [40, 350], blood_pressure_bottom: [20, 240] },
  symptoms: {},
  personal_note: {},
}

/** When glucose can be measured. The keys are what the app sends, and the values are the names in the history. */
export const MEASUREMENT_TIMES: Partial<Record<string, MeasurementTimeKey>> = {
  FASTING: 'blood_glucose_morning_fasting',
  BEFORE_MEAL: 'blood_glucose_before_meal',
  AFTER_MEAL: 'blood_glucose_after_meal',
}

/** Refuses the request if this isn't one of the `MEASUREMENT_TIMES`. */
export const requireMeasurementTime = (time: unknown) => {
  if (!MEASUREMENT_TIMES[String(time)])
    throw new HttpError(
      400,
      `The measurement time of glucose is one of ${Object.keys(MEASUREMENT_TIMES).join(', ')}.`,
    )
}

/** The numbers of a reading: "208.4" or "120/80". Empty for a daily log or a note. */
export const valueOf = ({ type, body }: NewReading) =>
  Object.keys(NUMBERS[type])
    .map(field => Number(body[field]))
    .join('/')

/** The patient's local date. */
export const dayOf = ({ body }: NewReading) => body.date.slice(0, 10)

/** In milliseconds. */
export const timeOf = ({ body }: NewReading) => Date.parse(body.date)

/** Sorts readings by their time, the latest first. If two have the same time, the one that was stored later comes first. */
export const latestFirst = (readings: Reading[]) =>
  readings
    .map(reading => ({ reading, time: timeOf(reading) }))
    .sort((a, b) => b.time - a.time || b.reading.id - a.reading.id)
    .map(({ reading }) => reading)

/** All readings of a person, in the order in which they were stored. */
export const readingsOf = perPerson((person): Reading[] =>
  createSampleReadings(person).map((reading, index) => ({ id: index + 1, ...reading })),
)

/** What makes a reading different from others of the same time. */
const contentOf = (reading: NewReading) => valueOf(reading) || JSON.stringify(reading.body)

/**
 * Finds the stored reading that equals a new one. The app sends a reading again if it got no response, and that must not store it
 * twice.
 */
export const findSameReading = (person: Person, sent: NewReading) =>
  readingsOf(person).find(
    each => each.type === sent.type && timeOf(each) === timeOf(sent) && contentOf(each) === contentOf(sent),
  )

export const addReading = (person: Person, added: NewReading): Reading => {
  const readings = readingsOf(person)
  const reading = { id: readings.length + 1, ...added }
  readings.push(reading)
  return reading
}
