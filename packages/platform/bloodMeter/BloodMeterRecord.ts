import { isIOS } from '../name'
import { BloodMeterRecordValue } from './BloodMeterRecordValue'
import { BloodMeterPrandial, BloodMeterSample, type MeterCode, type SampleName } from './codes'
import type { MeterEventPayload, RawMeterRecord } from './types'

/** Something that the blood meter has measured or calculated, with names in place of the meter's codes. */
export interface BloodMeterRecord {
  /** What was measured, such as "glucose". Empty if the meter has sent an unknown code. */
  sampleType: string
  /** The same as a code. Only needed for a record without `sampleType` (`getSampleType`). Those of the meter don't have it. */
  sample?: MeterCode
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

const getSampleType = ({ sampleType, sample }: BloodMeterRecord) =>
  sampleType || BloodMeterSample.fromCode(Number(sample?.code)).name

const hasSampleType =
  (...types: SampleName[]) =>
  (record: BloodMeterRecord) =>
    types.some(type => type === getSampleType(record))

// The glucose-ketone index (GKI) is calculated from a glucose and a ketone reading, by the meter or by the app. So a list then has
// three records:
//
//                           calculated by the meter      calculated by the app
// the index                 isGKI                        isGKI
// the two readings          isRecordWithGKI              hasGeneratedGKI
//
// `isRecordWithDeviceOrGeneratedGKI` accepts the readings of both columns.
const isGKI = hasSampleType('GKI')
const isRecordWithGKI = hasSampleType('glucoseGKI', 'ketoneGKI')
const hasGeneratedGKI = (record: BloodMeterRecord) => record.hasGeneratedGKI === true

/** Creates blood meter records, and tells what they are. */
export const BloodMeterRecord = {
  fromNative,
  /** Reads the records of a `recordsRead` event. */
  fromEvent: ({ records = [] }: MeterEventPayload) => records.map(fromNative),

  getSampleType,
  getPrandialType: ({ prandialType }: BloodMeterRecord) => prandialType ?? 'general',
  getUnit: ({ value }: BloodMeterRecord) => value.initialUnit.name,

  isGlucose: hasSampleType('glucose', 'glucoseGKI'),
  isKetone: hasSampleType('ketone', 'ketoneGKI'),
  isHematocrit: hasSampleType('hematocrit'),
  isHemoglobin: hasSampleType('hemoglobin'),
  isDisplayableRecord: hasSampleType('glucose', 'ketone', 'glucoseGKI', 'ketoneGKI'),

  isGKI,
  isRecordWithGKI,
  hasGeneratedGKI,
  isRecordWithDeviceOrGeneratedGKI: (record: BloodMeterRecord) =>
    isRecordWithGKI(record) || hasGeneratedGKI(record),
  /**
   * Finds the index that was calculated from a reading: the first one at the time of the reading or later. Only for
   * readings with an index (`isRecordWithDeviceOrGeneratedGKI`). For any other it would find the index of later ones.
   */
  getGKIRecordFor: ({ timestamp }: BloodMeterRecord, records: BloodMeterRecord[]) =>
    records
      .filter(record => isGKI(record) && record.timestamp >= timestamp)
      .sort((a, b) => a.timestamp - b.timestamp)
      .at(0),
}
