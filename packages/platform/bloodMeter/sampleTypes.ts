import { BloodMeterSample, type MeterCode, type SampleName } from './codes'

/** The fields of a record that tell what was measured. */
export interface SampledRecord {
  /** The name of what was measured, such as "glucose". Empty if the meter has sent an unknown code. */
  sampleType: string
  /** Read only if `sampleType` is empty. Records that come from the meter don't have it. */
  sample?: MeterCode
}

export const getSampleType = ({ sampleType, sample }: SampledRecord) =>
  sampleType || BloodMeterSample.fromCode(Number(sample?.code)).name

/** Creates a test that accepts the records of these types. */
export const hasSampleType =
  (...types: SampleName[]) =>
  (record: SampledRecord) =>
    types.some(type => type === getSampleType(record))
