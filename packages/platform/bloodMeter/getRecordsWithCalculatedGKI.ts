import { BloodMeterRecord } from './BloodMeterRecord'
import { BloodMeterRecordValue } from './BloodMeterRecordValue'
import { BloodMeterUnit } from './codes'
import { MMOL_TO_MG_MULTIPLIER } from './DynamicValue'
import { getGKIApplicableRecordPairs, type RecordPair } from './getGKIApplicableRecordPairs'

/**
 * Calculates the glucose-ketone index (GKI): glucose divided by ketones, both in mmol/L. For a ketone reading of 0 the
 * index is Infinity, like all values that are too high for the meter.
 */
const calculateGKI = ({ glucose, ketone }: RecordPair) => {
  const ratio = glucose.value.value / ketone.value.value
  const isInMg = BloodMeterRecord.getUnit(glucose) === BloodMeterUnit.mgdl
  return isInMg ? ratio / MMOL_TO_MG_MULTIPLIER : ratio
}

const getGKIForRecords = (pair: RecordPair): BloodMeterRecord => {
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
 * Adds a record with the glucose-ketone index for each pair of readings that were taken together. The readings of a
 * pair get `hasGeneratedGKI`. Readings with one of the excluded testing methods are never paired.
 *
 * Not to be called with its own result, to which it would add each index again.
 */
export const getRecordsWithCalculatedGKI = (
  records: BloodMeterRecord[],
  excludedTestingMethods: (string | null)[] = [],
): BloodMeterRecord[] => {
  const includedRecords = records.filter(
    ({ testingMethod = null }) => !excludedTestingMethods.includes(testingMethod),
  )
  const pairs = getGKIApplicableRecordPairs(includedRecords)
  const pairedRecords = new Set(pairs.flatMap(({ glucose, ketone }) => [glucose, ketone]))
  const markedRecords = records.map(record =>
    pairedRecords.has(record) ? { ...record, hasGeneratedGKI: true } : record,
  )
  return [...markedRecords, ...pairs.map(getGKIForRecords)]
}
