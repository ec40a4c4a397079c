import { type AllEnrollmentStatuses } from '@zelto/wire/enrollment'

export enum StepStatus {
  COMPLETE = 'complete',
  PENDING = 'pending',
}

const statusOf = (isComplete: boolean | undefined) =>
  isComplete === true ? StepStatus.COMPLETE : StepStatus.PENDING

/**
 * How far an applicant has come, by what the enrollment portal says. Without its answer every step is pending. The portal says
 * nothing about two of the steps, and knows the health history only as a whole: "About you" is its first part.
 */
export const calculateSteps = (statuses?: AllEnrollmentStatuses) => {
  const { earlyQualification, roviviHistory } = statuses?.tasks ?? {}
  return {
    basicInformation: statusOf(earlyQualification?.isComplete),
    eligibility: StepStatus.PENDING,
    aboutYou: statusOf(roviviHistory?.isComplete),
    scheduleIntake: statusOf(earlyQualification?.isSkippingIntakeCall),
    roviviHistory: statusOf(roviviHistory?.isComplete),
    finalSteps: StepStatus.PENDING,
  }
}

export type EnrollmentSteps = ReturnType<typeof calculateSteps>

export const initialSteps = calculateSteps()
