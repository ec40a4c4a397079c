import { type CoverageValues } from '../form/coverageValues'
import { type Records } from '../records/useRecords'
import { isStoredCoverage, isStoredPatient } from './isStored'

interface Change {
  /** What was stored before. */
  before: Records
  values: CoverageValues
  /** Whether the back end has confirmed the change of each record. */
  isPatientConfirmed: boolean
  isCoverageConfirmed: boolean
}

/**
 * What has become of a change that was sent. If only the answer got lost, the records show it as they are `now`, unless
 * they couldn't be loaded.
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
    // Another name or birth date has the insurer asked, too, if there is an insurance.
    isInsurerAsked: isCoverageStored || (isPatientStored && hasCoverage),
  }
}
