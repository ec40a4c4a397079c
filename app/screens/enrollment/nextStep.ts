import { type EnrollmentData } from '../../store/slices/enrollment'
import { applicantStanding } from './applicantStanding'

/** "code": confirm the phone number. "status": read why the enrollment can't go on. */
type Step = 'code' | 'basicInformation' | 'status'

/** The screen that an applicant needs to see before the enrollment goes on, or undefined if there is none. */
export const nextStep = (data: EnrollmentData): Step | undefined => {
  const { user, earlyQualification } = data
  if (user?.phoneVerified === false) return 'code'
  // Until the portal says whether the number is confirmed, nobody is asked for a code that they may never have got.
  if (!user?.phoneVerified) return undefined
  if (!earlyQualification?.isComplete) return 'basicInformation'

  // A "special status" is any of these: disqualified, on the waitlist, or too early for the programme. "Not qualified" is
  // another reason: the applicant's employer or health plan doesn't pay for the programme.
  const { getIsSpecialStatus, getIsNotQualified } = applicantStanding(data)
  return getIsSpecialStatus() || getIsNotQualified() ? 'status' : undefined
}
