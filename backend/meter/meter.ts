import { FULL_DATE_TIME_STAMP } from '@zelto/utils/dateFormats'
import { formatDate } from '@zelto/utils/dates'
import { subMonths } from '@zelto/utils/days'
import { roundToTenth } from '@zelto/utils/numbers'
import type { MeterReadingPayload, MeterReadingsAnswer, MeterReadingsRequest } from '@zelto/wire/meter'
import type { Person } from '../people'
import { HIGH_KETONES } from '../readings/guidance'
import { lowGlucoseOf } from '../readings/lowGlucose'
import {
  addReading,
  checkMeasurementTime,
  findSameReading,
  MEASUREMENT_TIMES,
  type Reading,
  valueOf,
} from '../readings/storedReadings'
import { Refusal } from '../server/refusal'
import type { Subject } from '../server/Subject'

/** What a synced value calls for if it is too high. The first row that fits is taken. */
const HIGH: [key: string, type: MeterReadingPayload['reading_type'], above: number][] = [
  ['high_glucose_emergency', 'glucose', 400],
  ['high_glucose_danger', 'glucose', 300],
  ['high_glucose_warning', 'glucose', 200],
  ['high_ketones', 'ketone', HIGH_KETONES],
]

const OLDEST_MONTHS = 20 * 12

/** A time that can't be right counts as now: the meter's clock was never set. */
const plausibleTime = (time: number) => {
  const now = new Date()
  const isPlausible = time <= +now && time >= +subMonths(now, OLDEST_MONTHS)
  return isPlausible ? time : +now
}

/** A meter also gives values beyond those that a person can type in, such as a glucose that it shows as "HI". */
const readPayload = (sent: Partial<MeterReadingPayload> | null): Omit<Reading, 'id'> => {
  const { reading_type: type, occurred_on, value, glucose_measurement_time: measurement_time } = sent ?? {}
  if (type !== 'glucose' && type !== 'ketone')
    throw new Refusal(400, 'reading_type is one of glucose, ketone.')
  if (typeof value !== 'number' || value < 0) throw new Refusal(400, 'value is a number from 0 up.')
  if (typeof occurred_on !== 'number')
    throw new Refusal(400, 'occurred_on is a time in milliseconds since the epoch.')
  // The meter knows no time zone, so its readings get the local one.
  const date = formatDate(plausibleTime(occurred_on), FULL_DATE_TIME_STAMP)
  if (type === 'ketone') return { type, isSynced: true, body: { ketones: roundToTenth(value), date } }
  checkMeasurementTime(measurement_time)
  return { type, isSynced: true, body: { glucose: value, measurement_time, date } }
}

const toRecord = (reading: Reading) => ({
  id: reading.id,
  occurred_on: reading.body.date,
  value: Number(valueOf(reading)),
})

const guidanceFor = (person: Person, reading: Reading) => {
  const { value, occurred_on } = toRecord(reading)
  const low = reading.type === 'glucose' && lowGlucoseOf(person, value)
  const key = low || HIGH.find(([, type, above]) => type === reading.type && value > above)?.[0]
  return key ? [{ key, value, occurred_on }] : []
}

export const meter: Subject = {
  start: (app, { callerOf }) => {
    app.post<{ Body?: Partial<MeterReadingsRequest> }>(
      '/api/v3/biomarkers',
      async (request): Promise<MeterReadingsAnswer> => {
        const person = callerOf(request)
        const sent = request.body?.readings
        if (!Array.isArray(sent)) throw new Refusal(400, 'readings are missing.')
        // All are read before the first is stored: a request is accepted as a whole or not at all.
        const stored = sent
          .map(readPayload)
          .map(reading => findSameReading(person, reading) ?? addReading(person, reading))
        return {
          glucose_records: stored
            .filter(({ type }) => type === 'glucose')
            .map(reading => ({
              ...toRecord(reading),
              key: MEASUREMENT_TIMES[String(reading.body.measurement_time)]!,
            })),
          ketone_records: stored.filter(({ type }) => type === 'ketone').map(toRecord),
          errors: [],
          safety_guidance: stored.flatMap(reading => guidanceFor(person, reading)),
        }
      },
    )
  },
}
