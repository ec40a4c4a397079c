import {
  type ApplicantUser,
  type EarlyQualificationTask,
  type EnrollmentStatusRecord,
  type OpsTasks,
  type RoviviHistoryTask,
  type ScheduledCallList,
} from '@zelto/wire/enrollment'
import { type EnrollmentSteps } from './enrollmentSteps'

/**
 * What is known about an applicant. Null stands for a record that isn't loaded yet, or that the enrollment portal doesn't have.
 */
export interface EnrollmentState {
  user: (ApplicantUser & { preferredLanguage?: string }) | null
  /** The basic information, with which an application begins. */
  earlyQualification?: EarlyQualificationTask | null
  /** The health history. */
  roviviHistory?: RoviviHistoryTask | null
  steps: EnrollmentSteps
  /** The tasks of the enrollment team ("operations") for this applicant. */
  opsTasks: OpsTasks | null
  enrollmentStatus: EnrollmentStatusRecord | null
  /** The applicant's booked calls with the enrollment team. */
  scheduledIntakeCalls: ScheduledCallList['collection']
  loadingIntakeCalls: boolean
  /** Null unless a website sets them with `setFeatureFlags`. All other flags are in `FeatureFlagContext`. */
  featureFlags: { streamlinedEnrollmentFlag?: string } | null
  /** The page on which the applicant books the call with the enrollment team. */
  intakeUrl?: string
  /** "NOT_REQUIRED" if the applicant may do without lab work. Any other text means that it is needed. */
  labsRequirement?: string
  isPhoneVerified: boolean
  isRetrievingStatus: boolean
  /** Always false, and unused here. Websites expect the field. */
  isRetrievingFlags?: boolean
  /** Whether everything has been loaded at least once. */
  isContextLoaded: boolean
  /** Whether the applicant has just sent the basic information ("BI"). Only websites set and read it. */
  hasJustSubmittedBI: boolean
}

/** Creates a setter for each field that flows and websites may change. The next load replaces the fields that it brings. */
export const createSetters = (change: (fields: Partial<EnrollmentState>) => void) => {
  const createSetter =
    <Field extends keyof EnrollmentState>(field: Field) =>
    (value: Exclude<EnrollmentState[Field], undefined>) =>
      change({ [field]: value })
  return {
    setUser: createSetter('user'),
    setEarlyQualification: createSetter('earlyQualification'),
    setRoviviHistory: createSetter('roviviHistory'),
    setSteps: createSetter('steps'),
    setOpsTasks: createSetter('opsTasks'),
    setEnrollmentStatus: createSetter('enrollmentStatus'),
    setScheduledIntakeCalls: createSetter('scheduledIntakeCalls'),
    setFeatureFlags: createSetter('featureFlags'),
    setHasJustSubmittedBI: createSetter('hasJustSubmittedBI'),
  }
}
