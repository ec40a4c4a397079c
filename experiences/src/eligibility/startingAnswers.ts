import { SHOWN_DATE } from '@zelto/components/forms/maskedInputs'
import { formatDate, parseISO } from '@zelto/utils/dates'
import { type NormalizedCoverage, type NormalizedEligibilityResponse } from '@zelto/wire/eligibility'
import { type ApplicantUser, type OpsTasks, type RoviviHistoryTask } from '@zelto/wire/enrollment'
import { intlFormattedGender } from './genders'

interface Known {
  user: ApplicantUser | null
  roviviHistory?: RoviviHistoryTask | null
  opsTasks: OpsTasks | null
  coverage: NormalizedCoverage | undefined
  eligibilityResponse: NormalizedEligibilityResponse | undefined
}

/** What the form starts with. Its fields and texts may name any of it. */
export const startingAnswers = ({ user, roviviHistory, opsTasks, coverage, eligibilityResponse }: Known) => {
  const { firstName, lastName, dateOfBirth, gender } = user ?? {}
  const { aobAccepted } = roviviHistory ?? {}
  return {
    ...roviviHistory,
    firstName,
    lastName,
    // As its field shows it.
    dateOfBirth: formatDate(parseISO(dateOfBirth), SHOWN_DATE) || dateOfBirth,
    gender,
    ...(gender && { genderString: intlFormattedGender(gender) }),
    ...coverage,
    eligibilityResponse,
    deploymentName: opsTasks?.deployment?.applicationDisplayName,
    ...(aobAccepted !== undefined && { acceptAssignmentOfBenefitConsent: aobAccepted }),
  }
}
