import { type CoverageValues } from '../form/coverageValues'
import { type Records } from '../records/useRecords'
import { isStoredCoverage, isStoredPatient } from './isStored'

/** What was sent to the back end. A save always sends the patient and the coverage. */
export interface SentChanges {
  /** The stored records before the save. */
  before: Records
  values: CoverageValues
  /** Whether the back end has confirmed the change of the patient. */
  isPatientConfirmed: boolean
  isCoverageConfirmed: boolean
}

/**
 * Finds out what a save has changed. A change without a confirmation may be stored, too, which shows in the records that are
 * loaded `after` the save. If these couldn't be loaded either, the change counts as failed.
 */
export const outcomeOf = (
  { before, values, isPatientConfirmed, isCoverageConfirmed }: SentChanges,
  after: Records | undefined,
) => {
  const isPatientStored =
    isPatientConfirmed || (!!after && isStoredPatient(before.patient, after.patient, values))
  const isCoverageStored =
    isCoverageConfirmed || (!!after && isStoredCoverage(before.coverage, after.coverage, values))
  const hasCoverage = !!(after ?? before).coverage
  return {
    isStored: isPatientStored && isCoverageStored,
    // The back end asks the insurer after each change of the coverage, and after each change of a patient who has one.
    isInsurerAsked: isCoverageStored || (isPatientStored && hasCoverage),
  }
}
