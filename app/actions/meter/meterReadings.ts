import { parseGlucoseMeasurementTimeFromKey } from '@zelto/experiences/activityList/glucoseMeasurementTime'
import { type SyncedReading } from '@zelto/experiences/zeltoMeter/SyncedReading'
import {
  BloodMeterSample,
  BloodMeterUnit,
  MMOL_TO_MG_MULTIPLIER,
  type RawMeterRecord,
} from '@zelto/platform/bloodMeter'
import { captureMessage } from '@zelto/platform/crashReporter'
import { type MeterReadingPayload, type MeterReadingsAnswer } from '@zelto/wire/meter'
import { GLUCOSE_DIABETIC_THRESHOLD_LOWER, READING_LIMITS } from '../../readings/limits'

/** Absent for what isn't a reading of the patient's, such as an error or an index that the meter has calculated. */
const parseReadingType = (sampleCode: number) => {
  const { name = '' } = BloodMeterSample.fromCode(sampleCode)
  if (name.startsWith('glucose')) return 'glucose'
  return name.startsWith('ketone') ? 'ketone' : undefined
}

/** In milliseconds since the epoch, which have 13 digits. iPhones give seconds. */
export const parseReadingTime = (timestamp: number) =>
  String(timestamp).length === 13 ? timestamp : timestamp * 1000

const isWithin = (hour: number, first: number, last: number) => hour >= first && hour <= last

/** When glucose was probably measured, by the hour of the day. */
export const parseGlucoseMeasurementTime = (time: number) => {
  const hour = new Date(time).getHours()
  if (isWithin(hour, 2, 11)) return 'FASTING'
  return isWithin(hour, 12, 13) || isWithin(hour, 17, 18) ? 'BEFORE_MEAL' : 'AFTER_MEAL'
}

/** What patients are asked to enter for a reading that their meter shows as "HI". */
const HIGHEST = {
  glucose: READING_LIMITS.MAX_GLUCOSE_VALUE,
  ketone: READING_LIMITS.MAX_KETONE_VALUE,
}

/** Glucose in whole mg/dL, whatever the meter is set to. */
const parseValue = (
  type: MeterReadingPayload['reading_type'],
  { value, initialUnitCode, isInfinity }: RawMeterRecord['value'],
) => {
  // Always positive infinity, so never a value that is too low for the meter.
  if (isInfinity) return HIGHEST[type]
  const isInMmol = BloodMeterUnit.fromCode(initialUnitCode).name === BloodMeterUnit.mmol
  return type === 'glucose' && isInMmol ? Math.round(value * MMOL_TO_MG_MULTIPLIER) : value
}

/** Leaves out records that are no readings. */
const readingsOf = (records: RawMeterRecord[]) =>
  records.flatMap(({ sampleCode, timestamp, value }): MeterReadingPayload | [] => {
    const reading_type = parseReadingType(sampleCode)
    if (!reading_type) return []
    const occurred_on = parseReadingTime(timestamp)
    return {
      reading_type,
      occurred_on,
      value: parseValue(reading_type, value),
      glucose_measurement_time: parseGlucoseMeasurementTime(occurred_on),
    }
  })

/** What is sent for the meter's records. Those that are no readings are left out and reported. */
export const parseRawRecords = (records: RawMeterRecord[]) => {
  const unknown = records.map(({ sampleCode }) => sampleCode).filter(code => !parseReadingType(code))
  if (unknown.length)
    captureMessage('The meter has records that are no readings', { extra: { codes: [...new Set(unknown)] } })
  return readingsOf(records)
}

const HOUR_MS = 60 * 60_000

/**
 * Whether glucose is low now, by what a sync has brought, the newest first. A low value of last night calls for nothing at
 * once.
 */
export const isGlucoseLowNow = (records: RawMeterRecord[]) => {
  const newest = readingsOf(records).find(({ reading_type }) => reading_type === 'glucose')
  return (
    !!newest && newest.value < GLUCOSE_DIABETIC_THRESHOLD_LOWER && newest.occurred_on > Date.now() - HOUR_MS
  )
}

/** The readings that the back end has made of those sent, first all of glucose, then all of ketones. */
export const parseBiomarkersApiResponse = (answer: MeterReadingsAnswer | undefined): SyncedReading[] => [
  ...(answer?.glucose_records ?? []).map(({ id, key, occurred_on, value }) => ({
    id,
    reading_type: 'glucose' as const,
    value: Number(value),
    occurred_on: Date.parse(occurred_on),
    glucose_measurement_time: parseGlucoseMeasurementTimeFromKey(key),
  })),
  ...(answer?.ketone_records ?? []).map(({ id, occurred_on, value }) => ({
    id,
    reading_type: 'ketone' as const,
    value: Number(value),
    occurred_on: Date.parse(occurred_on),
  })),
]
