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
  /** The field of the patient's record that has the readings. */
  field: 'glucoseObservations' | 'ketonesObservations' | 'weightObservations'
  unit: string
  /** The number of decimals of readings and averages. A change between two averages is shown with one decimal more. */
  decimals: number
  /** Whether a rise is good for the patient. The arrow of a change is then green, and otherwise red. */
  isRiseGood: boolean
}

/** The rows of the table of biomarkers. */
export const BIOMARKER_ROWS: BiomarkerRow[] = [
  { label: 'BG', field: 'glucoseObservations', unit: 'mg/dL', decimals: 0, isRiseGood: false },
  { label: 'Ketones', field: 'ketonesObservations', unit: 'mmol/L', decimals: 2, isRiseGood: true },
  { label: 'Weight', field: 'weightObservations', unit: 'lbs', decimals: 0, isRiseGood: false },
]

/**
 * Returns the patient's readings of one kind. Their times get a time zone if the back end has sent them without one. Readings
 * without a valid time or value are left out: an empty value would count as 0 in the average.
 */
export const getReadings = (
  patient: PatientOverviewData,
  field: BiomarkerRow['field'],
): BiomarkerObservation[] =>
  (patient[field] ?? []).flatMap(({ effective, value }) => {
    const time = parseTime(effective)
    const isMeasured = readNumber(String(value?.value)) !== undefined
    return Number.isNaN(+time) || !isMeasured ? [] : [{ effective: time.toISOString(), value }]
  })

/**
 * Splits readings into the current week and the seven days before it. The current week begins at the start of the day seven
 * days ago. So it has seven complete days, and today in addition. A reading from the very moment between the two weeks counts
 * in both.
 */
export const splitWeeks = (readings: BiomarkerObservation[], now = new Date()) => {
  const startOfPrevious = startOfDay(subWeeks(now, 2))
  const startOfCurrent = startOfDay(subWeeks(now, 1))
  return {
    current: getBiomarkersInDateRange(readings, startOfCurrent, endOfDay(now)),
    previous: getBiomarkersInDateRange(readings, startOfPrevious, startOfCurrent),
  }
}

/** Returns the difference between the averages of two periods, or undefined if one of them has no readings. */
export const getChange = (previous: BiomarkerObservation[], current: BiomarkerObservation[]) =>
  previous.length && current.length
    ? getAvgBiomarkerObservationValue(current) - getAvgBiomarkerObservationValue(previous)
    : undefined
