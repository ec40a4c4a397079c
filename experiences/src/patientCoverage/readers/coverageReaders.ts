import { type Coverage } from '@zelto/wire/insurance'
import { ELIGIBILTY_EXCLUSION_URI } from '../../insurance/codeSystems'

// Functions that read the record of a patient's insurance (`Coverage`).

/** The eligibility exclusion of a coverage about which the insurer is asked. */
export const NO_EXCLUSION = 'None'

/** Finds the coding that says whether staff have excluded the coverage from eligibility checks. */
export const findExclusion = (coverage: Coverage | undefined) =>
  coverage?.type?.coding?.find(({ system }) => system?.value === ELIGIBILTY_EXCLUSION_URI)

/**
 * Returns why the insurer isn't asked about the coverage: "Bug", "ManuallyVerified", or "None" if it is asked. An exclusion
 * without a code gives undefined.
 */
export const getEligibilityExclusion = (coverage: Coverage | undefined) => {
  const exclusion = findExclusion(coverage)
  return exclusion ? (exclusion.code?.value ?? undefined) : NO_EXCLUSION
}

/**
 * Finds the insurer (`payor`) that is asked about the coverage. A coverage may list several insurers, and only one with a `uri`
 * refers to an organization that the back end knows. The others are just names that somebody has typed.
 */
export const getCoverageOrganization = (coverage: Coverage | undefined) =>
  coverage?.payor?.find(({ uri }) => uri?.value)
