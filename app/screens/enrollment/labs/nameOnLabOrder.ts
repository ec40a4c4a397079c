import { type ApplicantUser } from '@zelto/wire/enrollment'

/**
 * The name under which the lab has the order for the blood test. The applicant's record has it. For somebody who has become a
 * patient that record may not be loaded, so the first and the last word of the profile's full name are used instead.
 */
export const nameOnLabOrder = (
  applicant: ApplicantUser | null | undefined,
  fullName: string | null,
): { applicantFirstName?: string; applicantLastName?: string } => {
  const { firstName, lastName } = applicant ?? {}
  if (firstName || lastName || !fullName)
    return { applicantFirstName: firstName, applicantLastName: lastName }
  const words = fullName.trim().split(/\s+/)
  return { applicantFirstName: words[0], applicantLastName: words.at(-1) }
}
