import { SHOWN_DATE } from '@zelto/components/forms/maskedInputs'
import { formatDate, parseISO } from '@zelto/utils/dates'
import { type NormalizedCoverage, type NormalizedEligibilityResponse } from '@zelto/wire/eligibility'
import { type ApplicantUser, type OpsTasks, type RoviviHistoryTask } from '@zelto/wire/enrollment'
import { intlFormattedGender } from './genders'

interface Stored {
  user: ApplicantUser | null
  roviviHistory?: RoviviHistoryTask | null
  opsTasks: OpsTasks | null
  coverage: NormalizedCoverage | undefined
  eligibilityResponse: NormalizedEligibilityResponse | undefined
}

/** With what the form starts: all that the portal's form can ask for or show in its texts, by the names that it uses. */
export const startingAnswers = ({ user, roviviHistory, opsTasks, coverage, eligibilityResponse }: Stored) => {
  const { firstName, lastName, dateOfBirth, gender } = user ?? {}
  const { aobAccepted } = roviviHistory ?? {}
  return {
    ...roviviHistory,
    firstName,
    lastName,
    // As the form's date field has it: "08/30/1966".
    dateOfBirth: formatDate(parseISO(dateOfBirth), SHOWN_DATE) || dateOfBirth,
    gender,
    ...(gender && { genderString: intlFormattedGender(gender) }),
    ...coverage,
    eligibilityResponse,
    deploymentName: opsTasks?.deployment?.applicationDisplayName,
    ...(aobAccepted !== undefined && { acceptAssignmentOfBenefitConsent: aobAccepted }),
  }
}
