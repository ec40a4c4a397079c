import { parseGlucoseMeasurementTimeFromKey } from '@zelto/experiences/activityList/glucoseMeasurementTime'
import { type SyncedReading } from '@zelto/experiences/zeltoMeter/SyncedReading'
import {
  BloodMeterSample,
  BloodMeterUnit,
  MMOL_TO_MG_MULTIPLIER,
  type RawMeterRecord,
} from '@zelto/platform/bloodMeter'
import { captureMessage } from '@zelto/platform/crashReporter'
import { parseTime } from '@zelto/utils/parseTime'
import { readEach } from '@zelto/utils/readEach'
import { type MeterReadingPayload, type MeterReadingsAnswer } from '@zelto/wire/meter'
import { type KnownValue, type ReadingKey } from '../../readings/KnownValue'
import { READING_LIMITS } from '../../readings/limits'
import { type UnsentBatch } from './meterLog'

/** Returns undefined for records that aren't readings, such as an error, or an index that the meter has calculated. */
const parseReadingType = (sampleCode: number) => {
  const { name = '' } = BloodMeterSample.fromCode(sampleCode)
  if (name.startsWith('glucose')) return 'glucose'
  return name.startsWith('ketone') ? 'ketone' : undefined
}

/** In seconds this is in the year 5138, and in milliseconds in 1973, which is before any reading. */
const MAX_SECONDS = 1e11

/** Returns the time of a record in milliseconds since the epoch. Only Android has it in milliseconds, and iPhones in seconds. */
export const parseReadingTime = (timestamp: number) =>
  timestamp < MAX_SECONDS ? timestamp * 1000 : timestamp

const isWithin = (hour: number, first: number, last: number) => hour >= first && hour <= last

/** Guesses from the hour of the day whether glucose was measured before or after a meal, or while fasting. */
export const parseGlucoseMeasurementTime = (time: number) => {
  const hour = new Date(time).getHours()
  if (isWithin(hour, 2, 11)) return 'FASTING'
  return isWithin(hour, 12, 13) || isWithin(hour, 17, 18) ? 'BEFORE_MEAL' : 'AFTER_MEAL'
}

/**
 * The values for readings that are too high for the meter, which shows them as "HI". Patients are asked to enter the same ones.
 */
const HIGHEST_VALUES = {
  glucose: READING_LIMITS.MAX_GLUCOSE_VALUE,
  ketone: READING_LIMITS.MAX_KETONE_VALUE,
}

/** Returns glucose in whole mg/dL, even if the meter is set to mmol/L. */
const parseValue = (
  type: MeterReadingPayload['reading_type'],
  { value, initialUnitCode, isInfinity }: RawMeterRecord['value'],
) => {
  // Only set if the value was too high for the meter, not if it was too low.
  if (isInfinity) return HIGHEST_VALUES[type]
  const isInMmol = BloodMeterUnit.fromCode(initialUnitCode).name === BloodMeterUnit.mmol
  return type === 'glucose' && isInMmol ? Math.round(value * MMOL_TO_MG_MULTIPLIER) : value
}

/** Converts a record of the meter. Returns undefined if it isn't a reading. */
const parseRecord = ({ sampleCode, timestamp, value }: RawMeterRecord): MeterReadingPayload | undefined => {
  const reading_type = parseReadingType(sampleCode)
  if (!reading_type) return undefined
  const occurred_on = parseReadingTime(timestamp)
  return {
    reading_type,
    occurred_on,
    value: parseValue(reading_type, value),
    glucose_measurement_time: parseGlucoseMeasurementTime(occurred_on),
  }
}

/** Converts the meter's records to the readings that are sent to the back end. Records that aren't readings are left out. */
const toReadings = (records: RawMeterRecord[]) => records.flatMap(record => parseRecord(record) ?? [])

/** Like `toReadings`, and reports the kinds of the records that are left out. */
export const parseRawRecords = (records: RawMeterRecord[]) => {
  const unknownCodes = records.map(({ sampleCode }) => sampleCode).filter(code => !parseReadingType(code))
  if (unknownCodes.length)
    captureMessage('The meter has records that are no readings', {
      extra: { codes: [...new Set(unknownCodes)] },
    })
  return toReadings(records)
}

/** What identifies a reading that is sent to the back end. */
export const keyOf = ({ reading_type, value, occurred_on }: MeterReadingPayload): ReadingKey => ({
  kind: reading_type === 'ketone' ? 'ketones' : reading_type,
  value,
  occurred_on,
})

/** Returns the values that a sync has just read, the newest last. */
export const valuesOf = ({ records, times }: UnsentBatch): KnownValue[] => {
  const notedAt = Date.now()
  const values = records.flatMap((record, index): KnownValue | [] => {
    const [reading] = toReadings([record])
    if (!reading) return []
    const measuredAt = reading.occurred_on
    return { ...keyOf(reading), measuredAt, ...times?.[index], isFromMeter: true, notedAt }
  })
  return values.reverse()
}

/** Returns the readings in the back end's response to a sync: first all of glucose, then all of ketones. */
export const parseBiomarkersApiResponse = (response: MeterReadingsAnswer | undefined): SyncedReading[] => [
  ...readEach(response?.glucose_records ?? [], ({ id, key, occurred_on, value }) => ({
    id,
    reading_type: 'glucose' as const,
    value: Number(value),
    occurred_on: +parseTime(occurred_on),
    glucose_measurement_time: parseGlucoseMeasurementTimeFromKey(key),
  })),
  ...readEach(response?.ketone_records ?? [], ({ id, occurred_on, value }) => ({
    id,
    reading_type: 'ketone' as const,
    value: Number(value),
    occurred_on: +parseTime(occurred_on),
  })),
]
