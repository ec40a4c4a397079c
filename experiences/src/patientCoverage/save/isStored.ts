import { isDeepEqual } from '@zelto/utils/values'
import { type Coverage, type Patient } from '@zelto/wire/insurance'
import { type CoverageValues, valuesOf } from '../form/coverageValues'
import { toCoverageUpdate } from './coverageUpdate'

// If the response to an update gets lost, nobody knows whether it was stored. These functions find out from the records that
// are loaded afterwards: a stored update has made a new version with the values that were sent.

const versionOf = (record: Patient | Coverage | undefined) => record?.meta?.versionId?.value

const subscriberTexts = ({ firstName, lastName, genderString, birthDateString }: CoverageValues) => [
  firstName,
  lastName,
  genderString,
  birthDateString,
]

/** Whether the update of the patient was stored. */
export const isStoredPatient = (before: Patient, after: Patient, sent: CoverageValues) =>
  versionOf(before) !== versionOf(after) &&
  isDeepEqual(subscriberTexts(valuesOf({ patient: after })), subscriberTexts(sent))

/** A new coverage is sent with one name for the insurance, from which the back end fills several fields. So names don't count. */
const newInsuranceTexts = ({ eligibilityExclusion, subscriberId, grouping }: CoverageValues) => [
  eligibilityExclusion,
  subscriberId.value,
  grouping.group.value,
]

const insuranceTexts = (values: CoverageValues) => [
  ...newInsuranceTexts(values),
  values.payerOrganization,
  values.payerDisplay,
  values.grouping.plan.value,
]

/**
 * Returns the form's values for a coverage after an update. They can differ from the ones that were sent: an insurer without a
 * name is shown by the name of the plan, so changing the plan also changes the insurer's name in the form.
 */
const valuesAfterUpdate = (before: Coverage, sent: CoverageValues) => {
  const patientId = '' // The form's values don't contain it.
  return valuesOf({ coverage: toCoverageUpdate(before, sent, patientId) })
}

/** Whether the coverage was stored. `before` is undefined for a new coverage, and `after` for a patient who has none now. */
export const isStoredCoverage = (
  before: Coverage | undefined,
  after: Coverage | undefined,
  sent: CoverageValues,
) => {
  if (versionOf(before) === versionOf(after)) return false
  const storedValues = valuesOf({ coverage: after })
  return before
    ? isDeepEqual(insuranceTexts(storedValues), insuranceTexts(valuesAfterUpdate(before, sent)))
    : isDeepEqual(newInsuranceTexts(storedValues), newInsuranceTexts(sent))
}
