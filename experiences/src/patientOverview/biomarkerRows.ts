import { readNumber } from '@zelto/components/questionnaire/answers'
import {
  type BiomarkerObservation,
  getAvgBiomarkerObservationValue,
  getBiomarkersInDateRange,
} from '@zelto/utils/biomarkers'
import { endOfDay, startOfDay, subWeeks } from '@zelto/utils/days'
import { parseTime } from '@zelto/utils/parseTime'
import { type PatientOverviewData } from '@zelto/wire/staffPatient'

export interface BiomarkerRow {
  label: string
  field: 'glucoseObservations' | 'ketonesObservations' | 'weightObservations'
  unit: string
  /** Of a value and of a mean. A change has one more. */
  decimals: number
  isRiseGood: boolean
}

export const BIOMARKER_ROWS: BiomarkerRow[] = [
  { label: 'BG', field: 'glucoseObservations', unit: 'mg/dL', decimals: 0, isRiseGood: false },
  { label: 'Ketones', field: 'ketonesObservations', unit: 'mmol/L', decimals: 2, isRiseGood: true },
  { label: 'Weight', field: 'weightObservations', unit: 'lbs', decimals: 0, isRiseGood: false },
]

/**
 * The readings with the times at which they were taken, also where the text doesn't name the zone. One without a value would
 * count as 0 in the mean, and is left out.
 */
export const readingsIn = (
  patient: PatientOverviewData,
  field: BiomarkerRow['field'],
): BiomarkerObservation[] =>
  (patient[field] ?? []).flatMap(({ effective, value }) => {
    const time = parseTime(effective)
    const isMeasured = readNumber(String(value?.value)) !== undefined
    return Number.isNaN(+time) || !isMeasured ? [] : [{ effective: time.toISOString(), value }]
  })

/** Those of this week and of the one before. One that was taken just between them belongs to both. */
export const splitWeeks = (readings: BiomarkerObservation[], now = new Date()) => {
  const [start, between] = [startOfDay(subWeeks(now, 2)), startOfDay(subWeeks(now, 1))]
  return {
    current: getBiomarkersInDateRange(readings, between, endOfDay(now)),
    previous: getBiomarkersInDateRange(readings, start, between),
  }
}

/** Undefined if there is nothing to compare. */
export const changeBetween = (previous: BiomarkerObservation[], current: BiomarkerObservation[]) =>
  previous.length && current.length
    ? getAvgBiomarkerObservationValue(current) - getAvgBiomarkerObservationValue(previous)
    : undefined
