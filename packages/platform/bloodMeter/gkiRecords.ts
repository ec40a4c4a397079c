// The glucose-ketone index (GKI) is calculated from a glucose and a ketone reading that were taken together, by the meter or by
// the app. The index is a third record beside those of the two readings.

import { hasSampleType, type SampledRecord } from './sampleTypes'

/** The fields of `BloodMeterRecord` that are read here. */
interface GKIFields extends SampledRecord {
  timestamp: number
  hasGeneratedGKI?: boolean
}

/** Whether the record is an index, and no reading. */
export const isGKI = hasSampleType('GKI')

/** Whether the meter has calculated an index from this reading. */
export const isRecordWithGKI = hasSampleType('glucoseGKI', 'ketoneGKI')

/** Whether the app has calculated an index from this reading. */
export const hasGeneratedGKI = (reading: GKIFields) => reading.hasGeneratedGKI === true

/** Whether the meter or the app has calculated an index from this reading. */
export const isRecordWithDeviceOrGeneratedGKI = (reading: GKIFields) =>
  isRecordWithGKI(reading) || hasGeneratedGKI(reading)

/**
 * Finds the index that was calculated from a reading: the first one at the time of the reading or later. For a reading without an
 * index, this would be the index of later readings.
 */
export const getGKIRecordFor = <T extends GKIFields>({ timestamp }: GKIFields, records: T[]) =>
  records
    .filter(record => isGKI(record) && record.timestamp >= timestamp)
    .sort((a, b) => a.timestamp - b.timestamp)
    .at(0)
