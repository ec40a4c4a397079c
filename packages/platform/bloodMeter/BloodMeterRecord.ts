import { isIOS } from '../name'
import { BloodMeterRecordValue } from './BloodMeterRecordValue'
import { BloodMeterPrandial, BloodMeterSample, type MeterCode, type SampleName } from './codes'
import type { MeterEventPayload, RawMeterRecord } from './types'

/** A reading of the meter with names in place of the codes. */
export interface BloodMeterRecord {
  sample?: MeterCode
  /** In milliseconds since the epoch. */
  timestamp: number
  value: BloodMeterRecordValue
  /** Empty if the meter's code isn't known. */
  sampleType: string
  prandialType?: string
  /** How the reading was taken, where that is known. */
  testingMethod?: string | null
  /** Whether an index of glucose and ketones was computed with this reading. */
  hasGeneratedGKI?: boolean
}

const getSampleType = ({ sampleType, sample }: BloodMeterRecord) =>
  sampleType || BloodMeterSample.fromCode(Number(sample?.code)).name

const isOneOf =
  (...types: SampleName[]) =>
  (record: BloodMeterRecord) =>
    types.some(type => type === getSampleType(record))

const isGKI = isOneOf('GKI')
const isRecordWithGKI = isOneOf('glucoseGKI', 'ketoneGKI')
const hasGeneratedGKI = (record: BloodMeterRecord) => record.hasGeneratedGKI === true

const fromNative = (record: RawMeterRecord): BloodMeterRecord => ({
  prandialType: BloodMeterPrandial.fromCode(record.prandialCode).name,
  sampleType: BloodMeterSample.fromCode(record.sampleCode).name ?? '',
  timestamp: isIOS() ? record.timestamp * 1000 : record.timestamp,
  value: BloodMeterRecordValue.fromEvent(record.value),
})

export const BloodMeterRecord = {
  fromNative,
  fromEvent: ({ records = [] }: MeterEventPayload) => records.map(fromNative),
  getSampleType,
  getPrandialType: ({ prandialType }: BloodMeterRecord) => prandialType ?? 'general',
  getUnit: ({ value }: BloodMeterRecord) => value.initialUnit.name,
  isGlucose: isOneOf('glucose', 'glucoseGKI'),
  isKetone: isOneOf('ketone', 'ketoneGKI'),
  isGKI,
  isHematocrit: isOneOf('hematocrit'),
  isHemoglobin: isOneOf('hemoglobin'),
  isRecordWithGKI,
  isDisplayableRecord: isOneOf('glucose', 'ketone', 'glucoseGKI', 'ketoneGKI'),
  hasGeneratedGKI,
  isRecordWithDeviceOrGeneratedGKI: (record: BloodMeterRecord) =>
    isRecordWithGKI(record) || hasGeneratedGKI(record),
  /** The index that was measured at the same time as the reading, or the next one after it. */
  getGKIRecordFor: ({ timestamp }: BloodMeterRecord, records: BloodMeterRecord[]) =>
    records
      .filter(record => isGKI(record) && record.timestamp >= timestamp)
      .sort((a, b) => a.timestamp - b.timestamp)
      .at(0),
}
