import { type NormalizedCoverage, type NormalizedEligibilityResponse } from '@zelto/wire/eligibility'

/** Insurers write the same id with and without hyphens and blanks. */
const readable = (memberId: string | null | undefined) => memberId?.replace(/[\W_]/g, '').toUpperCase()

/** Whether the insurance was asked about this member id. Until it has answered, an answer to an earlier one may come. */
export const isAnswerTo = (
  coverage: NormalizedCoverage | undefined,
  { originalInformation }: NormalizedEligibilityResponse,
) => {
  const [asked, stored] = [originalInformation?.memberId, coverage?.memberId].map(readable)
  return !asked || !stored || asked === stored
}
