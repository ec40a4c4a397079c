import { BloodMeterRecord } from './BloodMeterRecord'
import { BloodMeterRecordValue } from './BloodMeterRecordValue'
import { BloodMeterUnit } from './codes'
import { MMOL_TO_MG_MULTIPLIER } from './DynamicValue'

interface Pair {
  glucose: BloodMeterRecord
  ketone: BloodMeterRecord
}

const APPLICABLE_INTERVAL_MS = 300_000

const ofType = (type: string) => (record: BloodMeterRecord) => BloodMeterRecord.getSampleType(record) === type

const isGlucose = ofType('glucose')
const isKetone = ofType('ketone')

/** Pairs each reading with the next one, if it is of the other kind and soon enough. */
const getGKIApplicableRecordPairs = (records: BloodMeterRecord[]) => {
  const sorted = records
    .filter(record => isGlucose(record) || isKetone(record))
    .sort((a, b) => a.timestamp - b.timestamp)
  const paired = new Set<BloodMeterRecord>()
  return sorted.flatMap((record, index): Pair[] => {
    const next = sorted[index + 1]
    if (!next || paired.has(record)) return []
    if (next.timestamp - record.timestamp > APPLICABLE_INTERVAL_MS) return []
    const glucose = [record, next].find(isGlucose)
    const ketone = [record, next].find(isKetone)
    if (!glucose || !ketone) return []
    paired.add(record).add(next)
    return [{ glucose, ketone }]
  })
}

const calculateGKI = ({ glucose, ketone }: Pair) => {
  const ratio = glucose.value.value / ketone.value.value
  const isInMg = BloodMeterRecord.getUnit(glucose) === BloodMeterUnit.mgdl
  return isInMg ? ratio / MMOL_TO_MG_MULTIPLIER : ratio
}

const getGKIForRecords = (pair: Pair): BloodMeterRecord => ({
  sampleType: 'GKI',
  timestamp: Math.max(pair.glucose.timestamp, pair.ketone.timestamp),
  prandialType: pair.glucose.prandialType ?? pair.ketone.prandialType,
  value: BloodMeterRecordValue.fromValueAndUnit(calculateGKI(pair), BloodMeterUnit.none, false),
})

/** Marks the readings of glucose and ketones that belong together, and adds the index of each pair. */
export const getRecordsWithCalculatedGKI = (
  records: BloodMeterRecord[],
  excludedTestingMethods: (string | null)[] = [],
): BloodMeterRecord[] => {
  const pairs = getGKIApplicableRecordPairs(
    records.filter(({ testingMethod = null }) => !excludedTestingMethods.includes(testingMethod)),
  )
  const paired = new Set(pairs.flatMap(({ glucose, ketone }) => [glucose, ketone]))
  const marked = records.map(record => (paired.has(record) ? { ...record, hasGeneratedGKI: true } : record))
  return [...marked, ...pairs.map(getGKIForRecords)]
}
