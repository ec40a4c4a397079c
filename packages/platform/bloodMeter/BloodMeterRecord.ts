import { isIOS } from '../name'
import { BloodMeterRecordValue } from './BloodMeterRecordValue'
import { BloodMeterPrandial, BloodMeterSample, type MeterCode, type SampleName } from './codes'
import type { MeterEventPayload, RawMeterRecord } from './types'

/** Something that the blood meter has measured or calculated, with names in place of the meter's codes. */
export interface BloodMeterRecord {
  /** What was measured, as a code. Only read if `sampleType` is empty. */
  sample?: MeterCode
  /** In milliseconds since the epoch. */
  timestamp: number
  value: BloodMeterRecordValue
  /** What was measured. Empty if the meter has sent an unknown code. */
  sampleType: string
  /** Whether it was measured before or after a meal. */
  prandialType?: string
  /** How the reading was taken, where that is known. */
  testingMethod?: string | null
  /** Whether `getRecordsWithCalculatedGKI` has calculated a glucose-ketone index (GKI) with this reading. */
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

const isGKI = hasSampleType('GKI')
/** A reading of glucose or ketones that the meter itself has used for an index. */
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
   * Finds the index of a reading: the first one that has the same time or a later one. There is no limit to how much
   * later, so the caller has to check whether it can still belong to the reading.
   */
  getGKIRecordFor: ({ timestamp }: BloodMeterRecord, records: BloodMeterRecord[]) =>
    records
      .filter(record => isGKI(record) && record.timestamp >= timestamp)
      .sort((a, b) => a.timestamp - b.timestamp)
      .at(0),
}
