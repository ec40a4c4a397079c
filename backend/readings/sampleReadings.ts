import { FULL_DATE_TIME_STAMP } from '@zelto/utils/dateFormats'
import { formatDate } from '@zelto/utils/dates'
import type { Person } from '../people'
import { datesOfPastWeek, timeDaysAgo } from '../sampleDates'
import { sampleDayCount } from '../samplePeople'
import type { NewReading, ReadingType } from './storedReadings'

// Creates the readings with which the sample accounts start. Days are counted back from today. The values look natural, but are
// the same at each start, so that tests can rely on them.

/** Since this many days, the accounts have measured daily. Before, they did so twice a week. */
const DAILY_SINCE = 60

/** The days without any reading. */
const DAYS_WITHOUT_READINGS = [5, 6, 17, 30, 31, 32, 44]

/** A value that goes up and down between two others from day to day. */
const between = (low: number, high: number, day: number) => low + (((day * 7) % 11) / 10) * (high - low)

/** Before the daily readings began, the values were higher, the longer ago the more. */
const excess = (day: number, perDay: number) => Math.max(0, day - DAILY_SINCE) * perDay

const weight = (day: number) => ({
  weight: (between(200, 202, day) + Math.min(day, DAILY_SINCE) / 5 + excess(day, 0.1)).toFixed(1),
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
const dailyLogWithHeadache = (day: number) => ({
  symptoms: { ...dailyLog(day).symptoms, headache: '1', mood: '3', energy: '2' },
})

interface ScheduledReading {
  type: ReadingType
  /** The hour of the day at which it is measured. */
  hour: number
  /** The latest day with such a reading. */
  lastDay: number
  /** The number of days between two of these readings. 3.5 means twice a week. */
  interval: number
  /** The fields that the app would send for a day. */
  fieldsOn: (day: number) => object
}

/** Today there is only a weight, and yesterday there are six readings, more than on any other day. */
const DAILY_SCHEDULE: ScheduledReading[] = [
  { type: 'weight', hour: 6, lastDay: 0, interval: 1, fieldsOn: weight },
  { type: 'glucose', hour: 7, lastDay: 1, interval: 1, fieldsOn: glucose(95, 125, 'FASTING') },
  { type: 'ketone', hour: 8, lastDay: 1, interval: 3, fieldsOn: ketones },
  { type: 'blood_pressure', hour: 9, lastDay: 1, interval: 7, fieldsOn: bloodPressure },
  { type: 'glucose', hour: 12, lastDay: 1, interval: 4, fieldsOn: glucose(90, 115, 'BEFORE_MEAL') },
  { type: 'glucose', hour: 20, lastDay: 1, interval: 5, fieldsOn: glucose(110, 150, 'AFTER_MEAL') },
  { type: 'symptoms', hour: 21, lastDay: 2, interval: 11, fieldsOn: dailyLogWithHeadache },
]

/** For the days before `DAILY_SINCE`. */
const EARLIER_SCHEDULE: ScheduledReading[] = [
  { type: 'weight', hour: 6, lastDay: 60, interval: 3.5, fieldsOn: weight },
  { type: 'glucose', hour: 7, lastDay: 60, interval: 3.5, fieldsOn: glucose(95, 125, 'FASTING') },
  { type: 'ketone', hour: 8, lastDay: 60, interval: 3.5, fieldsOn: ketones },
  { type: 'blood_pressure', hour: 9, lastDay: 64, interval: 7, fieldsOn: bloodPressure },
  { type: 'glucose', hour: 12, lastDay: 60, interval: 7, fieldsOn: glucose(90, 115, 'BEFORE_MEAL') },
  { type: 'glucose', hour: 20, lastDay: 60, interval: 7, fieldsOn: glucose(110, 150, 'AFTER_MEAL') },
  { type: 'symptoms', hour: 21, lastDay: 64, interval: 7, fieldsOn: dailyLog },
]

const isScheduledOn = (day: number, { lastDay, interval }: ScheduledReading) =>
  day >= lastDay && Math.floor((day - lastDay) % interval) === 0

const createReadingsOn = (day: number): NewReading[] =>
  (day < DAILY_SINCE ? DAILY_SCHEDULE : EARLIER_SCHEDULE)
    .filter(scheduled => isScheduledOn(day, scheduled))
    .map(({ type, hour, fieldsOn }) => ({
      type,
      body: { ...fieldsOn(day), date: formatDate(timeDaysAgo(day, hour), FULL_DATE_TIME_STAMP) },
    }))

/**
 * Some accounts have measured only this in the last complete week. Without both glucose and ketones, their weekly summary has no
 * estimate of the A1c.
 */
const ONLY_TYPES_LAST_WEEK: Partial<Record<string, ReadingType[]>> = {
  'diabetes@example.com': ['glucose'],
  'spanish@example.com': ['weight', 'blood_pressure', 'symptoms'],
}

/** Creates the readings of a sample account, the oldest first. */
export const createSampleReadings = (person: Person): NewReading[] => {
  const dayCount = sampleDayCount(person)
  const days = Array.from({ length: dayCount }, (_, index) => dayCount - 1 - index)
  const readings = days.filter(day => !DAYS_WITHOUT_READINGS.includes(day)).flatMap(createReadingsOn)

  const typesLastWeek = ONLY_TYPES_LAST_WEEK[person.sampleEmail]
  if (!typesLastWeek) return readings
  const lastWeek = datesOfPastWeek(1)
  return readings.filter(
    ({ type, body }) => typesLastWeek.includes(type) || !lastWeek.includes(body.date.slice(0, 10)),
  )
}
