/** An insured person, as the applicant or as the insurance describes them. */
export type EligibilityInformation = Partial<
  Record<
    'firstName' | 'lastName' | 'dateOfBirth' | 'gender' | 'insuranceCarrier' | 'groupId' | 'memberId',
    string | null
  >
>

/**
 * GET /api/v1/normalized_eligibility_responses, with the keys as the enrollment client gives them. Until the insurance has
 * answered, the status is 404.
 */
export interface NormalizedEligibilityResponse {
  /** "Eligible", or any other text. */
  outcome?: string | null
  originalInformation?: EligibilityInformation | null
  suggestedInformation?: EligibilityInformation | null
  /** The fields that differ, in snake case: "member_id" */
  discrepancies?: readonly string[] | null
}

/** An entry of GET /api/v1/normalized-coverages. The latest one is the last. */
export interface NormalizedCoverage {
  coverageId?: string
  memberId?: string
  insuranceCarrier?: string
  groupId?: string | null
}

/** POST and PATCH /api/v1/normalized-coverages answer with the keys as they are on the wire. */
export interface SavedCoverage {
  coverage_id: string
  member_id: string
  insurance_carrier: string
  group_id: string | null
}
