import { type CoverageValues, organizationIdOf } from '../form/coverageValues'

interface Options {
  patientId: string
  /** Whether staff choose the insurer from a list (`structuredPayersEnabled` of `PatientCoverage`). */
  hasStructuredPayers: boolean
}

/**
 * Returns the variables of `CREATE_COVERAGE` for the form's values. The mutation can't set an eligibility exclusion, so
 * `useSendChanges` sends that afterwards, as an update of the new coverage.
 */
export const toNewCoverage = (values: CoverageValues, { patientId, hasStructuredPayers }: Options) => ({
  patientId,
  memberId: values.subscriberId.value,
  groupId: values.grouping.group.value,
  // The form has a single field for the name of the insurance. With a list of insurers, that field edits `payerDisplay`,
  // otherwise the name of the plan.
  planName: hasStructuredPayers ? values.payerDisplay : values.grouping.plan.value,
  organizationId: organizationIdOf(values),
})
