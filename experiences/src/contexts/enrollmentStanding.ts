import {
  type EarlyQualificationTask,
  type EnrollmentStatusRecord,
  type OpsTasks,
} from '@zelto/wire/enrollment'

interface Records {
  enrollmentStatus: EnrollmentStatusRecord | null
  earlyQualification?: EarlyQualificationTask | null
  opsTasks: OpsTasks | null
}

/**
 * Says what keeps an applicant from going on with the enrollment. Records that aren't loaded yet keep nobody from it. The
 * answers are functions only because websites call them.
 */
export const enrollmentStanding = ({ enrollmentStatus, earlyQualification, opsTasks }: Records) => {
  const isDisqualified =
    enrollmentStatus?.enrollmentIndicator === 'red' && !!enrollmentStatus.disqualifications?.length
  const isNotQualified = earlyQualification?.employerEligibilityQualification === 'not_qualified'
  const { isPrelaunch, isWaitlisted, isSoftWaitlisted } = opsTasks?.deployment ?? {}
  return {
    /** The programme can't treat this person. */
    getIsDQed: () => isDisqualified,
    /** The employer or health plan doesn't pay for this person. */
    getIsNotQualified: () => isNotQualified,
    /** The programme hasn't started yet at this employer or health plan. */
    getIsPrelaunch: () => !!isPrelaunch,
    /** The programme has no place left at this employer or health plan. */
    getIsWaitlisted: () => !!isWaitlisted,
    /** Whether the applicant is on a waitlist, but may choose to go on. */
    getIsSoftWaitlisted: () => !!isSoftWaitlisted,
    /** Whether any of the above is true, except for `getIsNotQualified`, which callers check separately. */
    getIsSpecialStatus: () => isDisqualified || !!isPrelaunch || !!isWaitlisted || !!isSoftWaitlisted,
  }
}
