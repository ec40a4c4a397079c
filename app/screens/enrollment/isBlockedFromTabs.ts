import { type EnrollmentData } from '../../store/slices/enrollment'
import { applicantStanding } from './applicantStanding'
import { nextStep } from './nextStep'

/**
 * Whether an applicant has to go through `nextStep` before the app shows them its tabs. Two kinds of applicants have a next
 * step and may use the tabs all the same, once they have given the basic information: those whom their health plan doesn't
 * cover, and those who still have to confirm another phone number.
 */
export const isBlockedFromTabs = (data: EnrollmentData) => {
  const isBasicInformationMissing = !data.earlyQualification?.isComplete
  const cannotEnroll = applicantStanding(data).getIsSpecialStatus()
  return (isBasicInformationMissing || cannotEnroll) && nextStep(data) !== undefined
}
