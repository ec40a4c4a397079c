import { FULL_DATE_TIME_STAMP } from '@zelto/utils/dateFormats'
import { formatDate } from '@zelto/utils/dates'
import { roundToTenth } from '@zelto/utils/numbers'
import type { MeterReadingPayload, MeterReadingsAnswer, MeterReadingsRequest } from '@zelto/wire/meter'
import type { Person } from '../people'
import { HIGH_KETONES } from '../readings/guidance'
import { findLowGlucoseLevel, type LowGlucoseLevel } from '../readings/lowGlucose'
import {
  addReading,
  requireMeasurementTime,
  findSameReading,
  MEASUREMENT_TIMES,
  type Reading,
  valueOf,
} from '../readings/storedReadings'
import type { Feature } from '../server/Feature'
import { HttpError } from '../server/HttpError'

/** The guidance for high values from a blood meter. The first row that matches applies. */
const HIGH_VALUE_GUIDANCE: [key: string, type: MeterReadingPayload['reading_type'], above: number][] = [
  ['high_glucose_emergency', 'glucose', 400],
  ['high_glucose_danger', 'glucose', 300],
  ['high_glucose_warning', 'glucose', 200],
  ['high_ketones', 'ketone', HIGH_KETONES],
]

/**
 * Checks a reading from a blood meter. There is no upper limit as for typed readings, because a meter also sends extreme values,
 * such as a glucose that it displays as "HI".
 */
const readPayload = (sent: Partial<MeterReadingPayload> | null): Omit<Reading, 'id'> => {
  const { reading_type: type, occurred_on, value, glucose_measurement_time: measurement_time } = sent ?? {}
  if (type !== 'glucose' && type !== 'ketone')
    throw new HttpError(400, 'reading_type is one of glucose, ketone.')
  if (typeof value !== 'number' || value < 0) throw new HttpError(400, 'value is a number from 0 up.')
  if (typeof occurred_on !== 'number')
    throw new HttpError(400, 'occurred_on is a time in milliseconds since the epoch.')
  // A meter has no time zone. This back end runs on the machine of the app, so it has the right one.
  const date = formatDate(occurred_on, FULL_DATE_TIME_STAMP)
  if (type === 'ketone') return { type, isSynced: true, body: { ketones: roundToTenth(value), date } }
  requireMeasurementTime(measurement_time)
  return { type, isSynced: true, body: { glucose: value, measurement_time, date } }
}

/** The keys of the guidance for low glucose. "dmoc" stands for "diabetes medicine of concern". */
const LOW_GLUCOSE_GUIDANCE: Record<LowGlucoseLevel, string> = {
  treatNow: 'dmoc_low_glucose',
  askWithMedicineOfConcern: 'dmoc_low_glucose_concern',
  askWithoutMedicineOfConcern: 'non_dmoc_low_glucose',
}

const toRecord = (reading: Reading) => ({
  id: reading.id,
  occurred_on: reading.body.date,
  value: Number(valueOf(reading)),
})

const guidanceFor = (person: Person, reading: Reading) => {
  const { value, occurred_on } = toRecord(reading)
  const lowLevel = reading.type === 'glucose' ? findLowGlucoseLevel(person, value) : undefined
  const key = lowLevel
    ? LOW_GLUCOSE_GUIDANCE[lowLevel]
    : HIGH_VALUE_GUIDANCE.find(([, type, above]) => type === reading.type && value > above)?.[0]
  return key ? [{ key, value, occurred_on }] : []
}

/** Receives the readings that the app has synced from a blood meter. */
export const meter: Feature = {
  addRoutes: (app, { requirePerson }) => {
    app.post<{ Body?: Partial<MeterReadingsRequest> }>(
      '/api/v3/biomarkers',
      async (request): Promise<MeterReadingsAnswer> => {
        const person = requirePerson(request)
        const sent = request.body?.readings
        if (!Array.isArray(sent)) throw new HttpError(400, 'readings are missing.')
        // All readings are checked before the first one is stored. So an invalid one can't leave a request half accepted.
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
