import { slice } from '../slice'

export enum StepStatus {
  COMPLETE = 'complete',
  PENDING = 'pending',
}

export interface EnrollmentSteps {
  basicInformation: StepStatus
  aboutYou: StepStatus
  eligibility: StepStatus
  scheduleIntake: StepStatus
  roviviHistory: StepStatus
  finalSteps: StepStatus
}

/** What the enrollment portal says of an applicant, as it was received, and how far each step has come. */
export interface EnrollmentSliceState {
  data: {
    earlyQualification: Record<string, unknown> | null
    enrollmentStatus: Record<string, unknown> | null
    roviviHistory: Record<string, unknown> | null
    isRetrievingStatus: boolean
    opsTasks: Record<string, unknown> | null
    user: Record<string, unknown> | null
  }
  steps: EnrollmentSteps
}

const initial: EnrollmentSliceState = {
  data: {
    earlyQualification: null,
    enrollmentStatus: null,
    roviviHistory: null,
    isRetrievingStatus: false,
    opsTasks: null,
    user: null,
  },
  steps: {
    basicInformation: StepStatus.PENDING,
    aboutYou: StepStatus.PENDING,
    eligibility: StepStatus.PENDING,
    scheduleIntake: StepStatus.PENDING,
    roviviHistory: StepStatus.PENDING,
    finalSteps: StepStatus.PENDING,
  },
}

export const enrollment = slice(initial)
