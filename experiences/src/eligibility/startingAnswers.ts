import { SHOWN_DATE } from '@zelto/components/forms/maskedInputs'
import { formatDate, parseISO } from '@zelto/utils/dates'
import { type NormalizedCoverage, type NormalizedEligibilityResponse } from '@zelto/wire/eligibility'
import { type ApplicantUser, type OpsTasks, type RoviviHistoryTask } from '@zelto/wire/enrollment'
import { intlFormattedGender } from './genders'

/** The applicant's records at the enrollment portal, and the insurer's newest response. */
interface Records {
  user: ApplicantUser | null
  /** The answers of the health history. */
  roviviHistory?: RoviviHistoryTask | null
  opsTasks: OpsTasks | null
  coverage: NormalizedCoverage | undefined
  eligibilityResponse: NormalizedEligibilityResponse | undefined
}

/**
 * The answers with which the form of the insurance step starts. The enrollment portal writes that form. Its questions and
 * texts may use any field of the health history and of the coverage, so both records are included as a whole.
 */
export const startingAnswers = ({
  user,
  roviviHistory,
  opsTasks,
  coverage,
  eligibilityResponse,
}: Records) => {
  const { firstName, lastName, dateOfBirth, gender } = user ?? {}
  const { aobAccepted } = roviviHistory ?? {}

  // The order matters: if two records have a field with the same name, the later one wins. So no field of the health history
  // can replace any of the others.
  return {
    ...roviviHistory,
    firstName,
    lastName,
    // The form's date field needs "08/30/1966". A date that can't be read stays as it is.
    dateOfBirth: formatDate(parseISO(dateOfBirth), SHOWN_DATE) || dateOfBirth,
    gender,
    ...(gender && { genderString: intlFormattedGender(gender) }),
    // A coverage has only ids and the insurer's name, no data of the person.
    ...coverage,
    eligibilityResponse,
    deploymentName: opsTasks?.deployment?.applicationDisplayName,
    // The form asks for the consent that the insurance may pay the programme ("Assignment of Benefit") under another name.
    ...(aobAccepted !== undefined && { acceptAssignmentOfBenefitConsent: aobAccepted }),
  }
}
