import { roundToTenth } from '@zelto/utils/numbers'
import type { GraphDataResponse } from '@zelto/wire/graphData'
import type { DailyLogRequest } from '@zelto/wire/readings'
import type { Person } from '../people'
import { readingsOf, type ReadingBody } from '../readings/storedReadings'

/** Everything that patients measure or rate, by its names in the graphs and in the weekly summary. */
export type Biomarker = Exclude<keyof GraphDataResponse, 'dt_format' | 'insights'>

/** Reads a value from a reading. Undefined if the reading doesn't contain it. */
type ValueOf = (body: ReadingBody & Partial<DailyLogRequest>) => unknown

const glucose =
  (time: string): ValueOf =>
  body =>
    body.measurement_time === time ? body.glucose : undefined

const VALUES: Record<Biomarker, ValueOf> = {
  ketones: body => body.ketones,
  weight_lbs: body => body.weight,
  blood_glucose_morning_fasting: glucose('FASTING'),
  blood_glucose_before_meal: glucose('BEFORE_MEAL'),
  blood_glucose_after_meal: glucose('AFTER_MEAL'),
  blood_pressure_top: body => body.blood_pressure_top,
  blood_pressure_bottom: body => body.blood_pressure_bottom,
  mood: body => body.symptoms?.mood,
  energy: body => body.symptoms?.energy,
  hunger: body => body.symptoms?.hunger,
  cravings: body => body.symptoms?.cravings,
}

export const BIOMARKERS = Object.keys(VALUES) as Biomarker[]

export interface Measurement {
  /** The person's local time. As a text, it sorts by the person's clock, even if the time zone has changed. */
  date: string
  value: number
}

/** All values of a biomarker that a person has measured, the earliest first. */
export const measurementsOf = (person: Person, biomarker: Biomarker): Measurement[] =>
  readingsOf(person)
    .map(({ body }) => ({ date: body.date, value: VALUES[biomarker](body) }))
    .filter(({ value }) => value !== undefined && value !== '')
    .map(({ date, value }) => ({ date, value: Number(value) }))
    .sort((a, b) => Number(a.date > b.date) - Number(a.date < b.date))

/** The average, rounded to one decimal. Undefined if there are no measurements. */
export const averageOf = (measurements: Measurement[]) =>
  measurements.length
    ? roundToTenth(measurements.reduce((sum, { value }) => sum + value, 0) / measurements.length)
    : undefined
