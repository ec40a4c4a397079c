import { type CoverageValues } from '../form/coverageValues'
import { type Records } from '../records/useRecords'
import { isStoredCoverage, isStoredPatient } from './isStored'

/** A change that was sent. */
export interface Change {
  /** What was stored before. */
  before: Records
  values: CoverageValues
  /** Whether the back end has confirmed the change of each record. */
  isPatientConfirmed: boolean
  isCoverageConfirmed: boolean
}

/**
 * What has become of a save, which always sends both records. What the back end hasn't confirmed may be stored all the same: the
 * records show that as they are `now`. They are unset if they couldn't be loaded.
 */
export const outcomeOf = (
  { before, values, isPatientConfirmed, isCoverageConfirmed }: Change,
  now: Records | undefined,
) => {
  const isPatientStored =
    isPatientConfirmed || (!!now && isStoredPatient(before.patient, now.patient, values))
  const isCoverageStored =
    isCoverageConfirmed || (!!now && isStoredCoverage(before.coverage, now.coverage, values))
  const hasCoverage = !!(now ?? before).coverage
  return {
    isStored: isPatientStored && isCoverageStored,
    // The back end asks the insurer after each change of the coverage, and after each change of the person whom it insures.
    isInsurerAsked: isCoverageStored || (isPatientStored && hasCoverage),
  }
}
