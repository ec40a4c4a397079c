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
 * What may keep an applicant from going on: they are disqualified ("DQed"), don't meet the conditions of who pays, or have to
 * wait until the programme opens or has a place. All of it is false as long as nothing is loaded.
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
