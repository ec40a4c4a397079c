import { type NormalizedCoverage, type NormalizedEligibilityResponse } from '@zelto/wire/eligibility'
import { type Requests } from '../contexts/RequestContext'
import { isSomebodyElse } from '../insurance/isSomebodyElse'
import { toComparableMemberId } from '../insurance/toComparableMemberId'

/**
 * Whether a response is about this coverage. After the applicant has corrected the member id, a response about the old one
 * may still arrive. Only the member id tells them apart: a response has no time, and insurers write names in their own way.
 */
export const isResponseTo = (
  coverage: NormalizedCoverage,
  { originalInformation }: NormalizedEligibilityResponse,
) => {
  const checkedId = toComparableMemberId(originalInformation?.memberId)
  const storedId = toComparableMemberId(coverage.memberId)
  return !checkedId || !storedId || checkedId === storedId
}

/** Removes the corrections from a response that describes somebody else, such as the spouse who has taken out the insurance. */
const withoutSomebodyElse = (response: NormalizedEligibilityResponse): NormalizedEligibilityResponse => {
  const { originalInformation, suggestedInformation } = response
  const hasOtherPerson = isSomebodyElse(suggestedInformation ?? {}, originalInformation ?? {})
  return hasOtherPerson ? { ...response, discrepancies: [] } : response
}

/**
 * Loads the insurer's response about a coverage. As long as there is none, the function resolves with undefined, or rejects
 * since the portal answers with the status 404. Callers ask again after any failure, so they needn't tell a 404 from others.
 */
export const loadResponse = async (epGet: Requests['epGet'], coverage: NormalizedCoverage) => {
  const response: NormalizedEligibilityResponse | undefined = await epGet('/normalized_eligibility_responses')
  const isEmpty = !response?.outcome && !response?.discrepancies?.length
  if (!response || isEmpty) return undefined
  return isResponseTo(coverage, response) ? withoutSomebodyElse(response) : undefined
}
