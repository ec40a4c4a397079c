import { type ApplicantUser } from '@zelto/wire/enrollment'

/** Who has become a patient may be known only by the full name of their profile. */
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
