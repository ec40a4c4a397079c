// Calculates the glucose-ketone index (GKI) where the blood meter has measured both glucose and ketones, but no index.

import { BloodMeterRecord } from './BloodMeterRecord'
import { BloodMeterRecordValue } from './BloodMeterRecordValue'
import { BloodMeterUnit } from './codes'
import { MMOL_TO_MG_MULTIPLIER } from './DynamicValue'

interface Pair {
  glucose: BloodMeterRecord
  ketone: BloodMeterRecord
}

const MAX_MS_BETWEEN_READINGS = 5 * 60_000

// Not `isGlucose` and `isKetone` of `BloodMeterRecord`, which also accept readings that already have an index.
const isGlucose = (record: BloodMeterRecord) => BloodMeterRecord.getSampleType(record) === 'glucose'
const isKetone = (record: BloodMeterRecord) => BloodMeterRecord.getSampleType(record) === 'ketone'

/** Two readings are a pair if one is of glucose and one of ketones, and they were taken soon after each other. */
const findPair = (earlier: BloodMeterRecord, later: BloodMeterRecord): Pair | undefined => {
  if (later.timestamp - earlier.timestamp > MAX_MS_BETWEEN_READINGS) return undefined
  const glucose = [earlier, later].find(isGlucose)
  const ketone = [earlier, later].find(isKetone)
  return glucose && ketone && { glucose, ketone }
}

/** Pairs each reading with the next one where they fit. No reading is in two pairs. */
const getGKIApplicableRecordPairs = (records: BloodMeterRecord[]) => {
  const sorted = records
    .filter(record => isGlucose(record) || isKetone(record))
    .sort((a, b) => a.timestamp - b.timestamp)

  const pairs: Pair[] = []
  let index = 0
  while (index < sorted.length - 1) {
    const pair = findPair(sorted[index]!, sorted[index + 1]!)
    if (pair) pairs.push(pair)
    index += pair ? 2 : 1
  }
  return pairs
}

/**
 * Glucose divided by ketones, both in mmol/L. For a ketone reading of 0 the index is Infinity, like all values that are
 * too high for the meter.
 */
const calculateGKI = ({ glucose, ketone }: Pair) => {
  const ratio = glucose.value.value / ketone.value.value
  const isInMg = BloodMeterRecord.getUnit(glucose) === BloodMeterUnit.mgdl
  return isInMg ? ratio / MMOL_TO_MG_MULTIPLIER : ratio
}

const getGKIForRecords = (pair: Pair): BloodMeterRecord => {
  // An index has no unit that it could be converted to.
  const withDisplayables = false
  return {
    sampleType: 'GKI',
    timestamp: Math.max(pair.glucose.timestamp, pair.ketone.timestamp),
    prandialType: pair.glucose.prandialType ?? pair.ketone.prandialType,
    value: BloodMeterRecordValue.fromValueAndUnit(calculateGKI(pair), BloodMeterUnit.none, withDisplayables),
  }
}

/**
 * Returns the given records, followed by a record with the index for each pair of glucose and ketone readings. The
 * readings of a pair get `hasGeneratedGKI`. Those with one of the excluded testing methods are never paired.
 */
export const getRecordsWithCalculatedGKI = (
  records: BloodMeterRecord[],
  excludedTestingMethods: (string | null)[] = [],
): BloodMeterRecord[] => {
  const pairs = getGKIApplicableRecordPairs(
    records.filter(({ testingMethod = null }) => !excludedTestingMethods.includes(testingMethod)),
  )
  const pairedRecords = new Set(pairs.flatMap(({ glucose, ketone }) => [glucose, ketone]))
  const markedRecords = records.map(record =>
    pairedRecords.has(record) ? { ...record, hasGeneratedGKI: true } : record,
  )
  return [...markedRecords, ...pairs.map(getGKIForRecords)]
}
