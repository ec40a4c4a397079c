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
 * What may keep an applicant from going on: they are disqualified ("DQed"), their employer doesn't take them, or the programme
 * has no place for them yet. All of it is false while nothing is known.
 */
export const enrollmentStanding = ({ enrollmentStatus, earlyQualification, opsTasks }: Records) => {
  const { isPrelaunch, isWaitlisted, isSoftWaitlisted } = opsTasks?.deployment ?? {}
  const isDQed =
    enrollmentStatus?.enrollmentIndicator === 'red' && !!enrollmentStatus.disqualifications?.length
  return {
    getIsDQed: () => isDQed,
    getIsNotQualified: () => earlyQualification?.employerEligibilityQualification === 'not_qualified',
    getIsPrelaunch: () => !!isPrelaunch,
    getIsWaitlisted: () => !!isWaitlisted,
    getIsSoftWaitlisted: () => !!isSoftWaitlisted,
    getIsSpecialStatus: () => !!isPrelaunch || !!isWaitlisted || isDQed || !!isSoftWaitlisted,
  }
}
