import { FULL_DATE_TIME_STAMP } from '@zelto/utils/dateFormats'
import { formatDate } from '@zelto/utils/dates'
import type { HistoryEntry, MeasurementTimeKey } from '@zelto/wire/history'
import { type Person, sampleDays, timeAt, weekBefore } from '../people'
import { personData } from '../personData'
import { Refusal } from '../server/refusal'

/** The kinds of reading, by their names in the history. Daily logs and personal notes count as readings, too. */
export type ReadingType = HistoryEntry['activity_type_id']

export interface Reading {
  id: number
  type: ReadingType
  /** Whether it came from a blood meter. */
  isSynced?: boolean
  /** The request as the app sent it for a single reading. */
  body: ReadingBody
}
export type ReadingBody = Record<string, unknown> & { date: string }

/** The fields of a request that hold its numbers, with the lowest and the highest that are accepted. */
export const NUMBERS: Record<ReadingType, Record<string, readonly [min: number, max: number]>> = {
  weight: { weight: [50, 600] },
  glucose: { glucose: [10, 600] },
  ketone: { ketones: [0, 9] },
  blood_pressure: { blood_pressure_top: [40, 350], blood_pressure_bottom: [20, 240] },
  symptoms: {},
  personal_note: {},
}

/** The times that glucose can be measured at, as the app sends them, with their names in the history. */
export const MEASUREMENT_TIMES: Partial<Record<string, MeasurementTimeKey>> = {
  FASTING: 'blood_glucose_morning_fasting',
  BEFORE_MEAL: 'blood_glucose_before_meal',
  AFTER_MEAL: 'blood_glucose_after_meal',
}

export const checkMeasurementTime = (time: unknown) => {
  if (!MEASUREMENT_TIMES[String(time)])
    throw new Refusal(
      400,
      `The measurement time of glucose is one of ${Object.keys(MEASUREMENT_TIMES).join(', ')}.`,
    )
}

/** The form of a reading's date: the patient's local time with its offset. */
export const LOCAL_TIME = /^\d{4}-\d\d-\d\dT\d\d:\d\d:\d\d[+-]\d\d:\d\d$/

/** "208.4" or "120/80"; "" for a daily log or a note. */
export const valueOf = ({ type, body }: Pick<Reading, 'type' | 'body'>) =>
  Object.keys(NUMBERS[type])
    .map(field => Number(body[field]))
    .join('/')

export const dayOf = ({ body }: Pick<Reading, 'body'>) => body.date.slice(0, 10)

export const timeOf = ({ body }: Pick<Reading, 'body'>) => Date.parse(body.date)

/** Back from the latest. Of readings of the same second the last one to come is the latest. */
export const latestFirst = (readings: Reading[]) =>
  readings
    .map(reading => ({ reading, time: timeOf(reading) }))
    .sort((a, b) => b.time - a.time || b.reading.id - a.reading.id)
    .map(({ reading }) => reading)

/** Up to this many days ago the sample accounts measure daily; before, they do so twice a week. */
const DAILY_DAYS = 60

/** The days without any reading, counted back from today. */
const GAPS = [5, 6, 17, 30, 31, 32, 44]

/** Goes up and down between two values, in the same way at every start. */
const between = (low: number, high: number, day: number) => low + (((day * 7) % 11) / 10) * (high - low)

/** How much higher a value was on an earlier day than at the beginning of the daily ones. */
const excess = (day: number, perDay: number) => Math.max(0, day - DAILY_DAYS) * perDay

const weight = (day: number) => ({
  weight: (between(200, 202, day) + Math.min(day, DAILY_DAYS) / 5 + excess(day, 0.1)).toFixed(1),
})
const glucose = (low: number, high: number, measurement_time: string) => (day: number) => ({
  glucose: (between(low, high, day) + excess(day, 0.15)).toFixed(),
  measurement_time,
})
const ketones = (day: number) => ({ ketones: between(0.6, 2.1, day).toFixed(1) })
const bloodPressure = (day: number) => ({
  blood_pressure_top: (between(116, 136, day) + excess(day, 0.04)).toFixed(),
  blood_pressure_bottom: (between(74, 84, day) + excess(day, 0.02)).toFixed(),
})
const dailyLog = (day: number) => ({
  symptoms: {
    mood: between(2, 4, day).toFixed(),
    energy: between(1, 4, day).toFixed(),
    hunger: between(3, 1, day).toFixed(),
    cravings: between(2, 1, day).toFixed(),
  },
})
const achyDay = (day: number) => ({
  symptoms: { ...dailyLog(day).symptoms, headache: '1', mood: '3', energy: '2' },
})

type Schedule = [
  type: ReadingType,
  hour: number,
  first: number,
  every: number,
  values: (day: number) => object,
][]

/**
 * What the sample accounts measure at which hour, from which day on, and on every how many days, counted back from today.
 * Today has only a weight, yesterday six readings, and no other day as many.
 */
const SCHEDULE: Schedule = [
  ['weight', 6, 0, 1, weight],
  ['glucose', 7, 1, 1, glucose(95, 125, 'FASTING')],
  ['ketone', 8, 1, 3, ketones],
  ['blood_pressure', 9, 1, 7, bloodPressure],
  ['glucose', 12, 1, 4, glucose(90, 115, 'BEFORE_MEAL')],
  ['glucose', 20, 1, 5, glucose(110, 150, 'AFTER_MEAL')],
  ['symptoms', 21, 2, 11, achyDay],
]

/** The same for the days before those. Every 3.5 days is twice a week. */
const EARLIER_SCHEDULE: Schedule = [
  ['weight', 6, 60, 3.5, weight],
  ['glucose', 7, 60, 3.5, glucose(95, 125, 'FASTING')],
  ['ketone', 8, 60, 3.5, ketones],
  ['blood_pressure', 9, 64, 7, bloodPressure],
  ['glucose', 12, 60, 7, glucose(90, 115, 'BEFORE_MEAL')],
  ['glucose', 20, 60, 7, glucose(110, 150, 'AFTER_MEAL')],
  ['symptoms', 21, 64, 7, dailyLog],
]

const sampleReadings = (days: number): Omit<Reading, 'id'>[] =>
  Array.from({ length: days }, (_, index) => days - 1 - index)
    .filter(day => !GAPS.includes(day))
    .flatMap(day =>
      (day < DAILY_DAYS ? SCHEDULE : EARLIER_SCHEDULE)
        .filter(([, , first, every]) => day >= first && Math.floor((day - first) % every) === 0)
        .map(([type, hour, , , values]) => ({
          type,
          body: { ...values(day), date: formatDate(timeAt(day, hour), FULL_DATE_TIME_STAMP) },
        })),
    )

/** What some have measured in the last whole week: without glucose and ketones there is no estimate of the A1c. */
const LAST_WEEK: Partial<Record<string, ReadingType[]>> = {
  'diabetes@example.com': ['glucose'],
  'spanish@example.com': ['weight', 'blood_pressure', 'symptoms'],
}

const isMeasured = ({ sampleEmail }: Person, reading: Omit<Reading, 'id'>) =>
  LAST_WEEK[sampleEmail]?.includes(reading.type) !== false || !weekBefore(1).includes(dayOf(reading))

/** All readings of a person, in the order in which they came. */
export const readingsOf = personData((person): Reading[] =>
  sampleReadings(sampleDays(person))
    .filter(reading => isMeasured(person, reading))
    .map((reading, index) => ({ id: index + 1, ...reading })),
)

/** The numbers of a reading, or all that a daily log says. */
const contentOf = (reading: Omit<Reading, 'id'>) => valueOf(reading) || JSON.stringify(reading.body)

/** A phone that got no answer sends its reading again: it is the one that the person has already. */
export const findSameReading = (person: Person, sent: Omit<Reading, 'id'>) =>
  readingsOf(person).find(
    each => each.type === sent.type && timeOf(each) === timeOf(sent) && contentOf(each) === contentOf(sent),
  )

export const addReading = (person: Person, added: Omit<Reading, 'id'>): Reading => {
  const readings = readingsOf(person)
  const reading = { id: readings.length + 1, ...added }
  readings.push(reading)
  return reading
}
