/** An insured person, as the applicant or as the insurance describes them. */
export type EligibilityInformation = Partial<
  Record<
    'firstName' | 'lastName' | 'dateOfBirth' | 'gender' | 'insuranceCarrier' | 'groupId' | 'memberId',
    string | null
  >
>

/** GET /api/v1/normalized_eligibility_responses, with the keys as the enrollment client gives them. */
export interface NormalizedEligibilityResponse {
  originalInformation?: EligibilityInformation | null
  suggestedInformation?: EligibilityInformation | null
  /** The fields that differ, in snake case: "member_id" */
  discrepancies?: readonly string[] | null
}
