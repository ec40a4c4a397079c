import { isIOS } from '../name'
import { BloodMeterRecordValue } from './BloodMeterRecordValue'
import { BloodMeterPrandial, BloodMeterSample } from './codes'
import * as gkiRecords from './gkiRecords'
import { getSampleType, hasSampleType, type SampledRecord } from './sampleTypes'
import type { MeterEventPayload, RawMeterRecord } from './types'

/** Something that the blood meter has measured or calculated, with names in place of the meter's codes. */
export interface BloodMeterRecord extends SampledRecord {
  /** In milliseconds since the epoch. */
  timestamp: number
  value: BloodMeterRecordValue
  /** Whether it was measured before or after a meal. */
  prandialType?: string
  /** How the reading was taken, where that is known. */
  testingMethod?: string | null
  /** Whether the app has calculated a glucose-ketone index (GKI) from this reading (`getRecordsWithCalculatedGKI`). */
  hasGeneratedGKI?: boolean
}

const fromNative = (record: RawMeterRecord): BloodMeterRecord => ({
  prandialType: BloodMeterPrandial.fromCode(record.prandialCode).name,
  sampleType: BloodMeterSample.fromCode(record.sampleCode).name ?? '',
  // Whole seconds on iOS, milliseconds on Android.
  timestamp: isIOS() ? record.timestamp * 1000 : record.timestamp,
  value: BloodMeterRecordValue.fromEvent(record.value),
})

/** Creates blood meter records, and tells what they are. */
export const BloodMeterRecord = {
  fromNative,
  /** Reads the records of a `recordsRead` event. */
  fromEvent: ({ records = [] }: MeterEventPayload) => records.map(fromNative),

  getSampleType,
  getPrandialType: ({ prandialType }: BloodMeterRecord) => prandialType ?? 'general',
  getUnit: ({ value }: BloodMeterRecord) => value.initialUnit.name,

  // "glucoseGKI" and "ketoneGKI" are readings from which the meter has also calculated an index.
  isGlucose: hasSampleType('glucose', 'glucoseGKI'),
  isKetone: hasSampleType('ketone', 'ketoneGKI'),
  isHematocrit: hasSampleType('hematocrit'),
  isHemoglobin: hasSampleType('hemoglobin'),
  isDisplayableRecord: hasSampleType('glucose', 'ketone', 'glucoseGKI', 'ketoneGKI'),

  ...gkiRecords,
}
