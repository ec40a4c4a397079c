import { type AllEnrollmentStatuses } from '@zelto/wire/enrollment'

export enum StepStatus {
  COMPLETE = 'complete',
  PENDING = 'pending',
}

const statusOf = (isComplete: boolean | undefined) =>
  isComplete === true ? StepStatus.COMPLETE : StepStatus.PENDING

/**
 * Says which steps of the enrollment are complete. Without the portal's statuses, all are pending. The portal has no status for
 * `eligibility` and `finalSteps`, and only one for both parts of the health history, `aboutYou` and `roviviHistory`. The step
 * `scheduleIntake` is complete for applicants who need no intake call, and for those who have one, booked or over: pass that as
 * `hasIntakeCall`.
 */
export const calculateSteps = (statuses?: AllEnrollmentStatuses, { hasIntakeCall = false } = {}) => {
  const { earlyQualification, roviviHistory } = statuses?.tasks ?? {}
  return {
    basicInformation: statusOf(earlyQualification?.isComplete),
    eligibility: StepStatus.PENDING,
    aboutYou: statusOf(roviviHistory?.isComplete),
    scheduleIntake: statusOf(hasIntakeCall || earlyQualification?.isSkippingIntakeCall),
    roviviHistory: statusOf(roviviHistory?.isComplete),
    finalSteps: StepStatus.PENDING,
  }
}

export type EnrollmentSteps = ReturnType<typeof calculateSteps>

export const initialSteps = calculateSteps()
