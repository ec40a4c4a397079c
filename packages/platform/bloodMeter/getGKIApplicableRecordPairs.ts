import { BloodMeterRecord } from './BloodMeterRecord'

/** A glucose and a ketone reading that were taken together. */
export interface RecordPair {
  glucose: BloodMeterRecord
  ketone: BloodMeterRecord
}

const MAX_MS_BETWEEN_READINGS = 5 * 60_000

// Not `isGlucose` and `isKetone` of `BloodMeterRecord`, which also accept readings for which the meter itself has
// calculated an index.
const isGlucose = (record: BloodMeterRecord) => BloodMeterRecord.getSampleType(record) === 'glucose'
const isKetone = (record: BloodMeterRecord) => BloodMeterRecord.getSampleType(record) === 'ketone'

const findPair = (earlier: BloodMeterRecord, later: BloodMeterRecord): RecordPair | undefined => {
  if (later.timestamp - earlier.timestamp > MAX_MS_BETWEEN_READINGS) return undefined
  const glucose = [earlier, later].find(isGlucose)
  const ketone = [earlier, later].find(isKetone)
  return glucose && ketone && { glucose, ketone }
}

/**
 * Finds the readings from which an index of glucose and ketones can be calculated. A reading is paired with the next
 * one if that is of the other kind, and was taken at most 5 minutes later. No reading is in two pairs.
 */
export const getGKIApplicableRecordPairs = (records: BloodMeterRecord[]): RecordPair[] => {
  const sorted = records
    .filter(record => isGlucose(record) || isKetone(record))
    .sort((a, b) => a.timestamp - b.timestamp)

  const pairs: RecordPair[] = []
  let index = 0
  while (index < sorted.length - 1) {
    const pair = findPair(sorted[index]!, sorted[index + 1]!)
    if (pair) pairs.push(pair)
    index += pair ? 2 : 1
  }
  return pairs
}
