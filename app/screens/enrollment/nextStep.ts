import { type EnrollmentData } from '../../store/slices/enrollment'
import { applicantStanding } from './applicantStanding'

/**
 * What an applicant has to do or to read before the enrollment goes on: to prove the phone number, to give basic
 * information, or to learn why it doesn't go on. Undefined if there is nothing of the kind.
 */
export const nextStep = (data: EnrollmentData) => {
  const { user, earlyQualification } = data
  if (user?.phoneVerified === false) return 'code'
  if (!user?.phoneVerified) return undefined
  if (!earlyQualification?.isComplete) return 'basicInformation'
  const { getIsSpecialStatus, getIsNotQualified } = applicantStanding(data)
  return getIsSpecialStatus() || getIsNotQualified() ? 'status' : undefined
}
