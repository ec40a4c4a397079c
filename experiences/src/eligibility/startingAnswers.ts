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

/**
 * With what the form starts. The portal writes the form, and may ask for any of these fields or show them in its texts. So the
 * records of the health history and of the coverage go in as a whole.
 */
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
