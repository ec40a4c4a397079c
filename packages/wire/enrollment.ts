import type { DynamicFormSchema } from './dynamicForm'

// Calls to the enrollment portal. It sends snake_case keys, which the enrollment client turns into the keys given here.

export interface EarlyQualificationTask {
  isComplete?: boolean
  isSkippingIntakeCall?: boolean
  /** "not_qualified" if the applicant doesn't meet the conditions of who pays. */
  employerEligibilityQualification?: string
}

/** The health history, with the answers under the keys of the portal's forms. */
export interface RoviviHistoryTask {
  isComplete?: boolean
  [answer: string]: unknown
}

/** PATCH /api/v1/applicant_tasks/rovivi_history with the new answers. The others stay. */
export interface RoviviHistoryAnswer {
  /** "NOT_REQUIRED" if the applicant may do without lab work. This key is in camel case on the wire, too. */
  labsRequirement?: string
}

export interface EnrollmentStatusRecord {
  /** "red", together with disqualifications, means that the applicant can't take part. */
  enrollmentIndicator?: string
  disqualifications?: { disqualificationId: string }[]
}

interface OpsTask {
  enrollmentOpsTaskStatus?: 'open' | 'closed'
}

/** What the portal's staff have to do for the applicant. */
export interface OpsTasks {
  /** The programme of the payer that the applicant has come by. */
  deployment?: {
    deploymentKey?: string
    isPrelaunch?: boolean
    isWaitlisted?: boolean
    isSoftWaitlisted?: boolean
  }
  /** The intake call. */
  ic?: OpsTask
  /** The visit to a provider. */
  hp?: OpsTask
  labs?: OpsTask
}

export interface ApplicantUser {
  zeltoId?: string
  firstName?: string
  lastName?: string
  primaryPhone?: string
  primaryEmail?: string
  phoneVerified?: boolean
  communication?: { preferred: boolean; languageCode: string }[]
}

/** GET /api/v1/all-enrollment-statuses. The records may have further fields, which the app keeps. */
export interface AllEnrollmentStatuses {
  status?: EnrollmentStatusRecord | null
  tasks?: {
    earlyQualification?: EarlyQualificationTask | null
    roviviHistory?: RoviviHistoryTask | null
  } | null
  opsTasks?: OpsTasks | null
  user?: ApplicantUser | null
  labsRequirement?: string
  /** Where the applicant chooses a time for the intake call. */
  intakeUrl?: string
}

/** GET /api/v1/scheduled_intake_calls */
export interface ScheduledIntakeCalls {
  collection: object[]
}

/** GET /api/v1/forms/rovivi-profile?include_completion_schema=true */
export interface RoviviProfileForms {
  formSchema: DynamicFormSchema
  /** Shown once the health profile is complete. */
  formCompletionSchema?: DynamicFormSchema
}

/**
 * POST /api/v1/users creates an applicant. These keys are sent as they are. The header "x-zelto-token" of the answer has
 * the access token.
 */
export interface ApplicantAccountRequest {
  user: {
    primary_email: string
    first_name: string
    last_name: string
    /** The start of the day in the person's time zone: "1970-05-01T07:00:00.000Z" */
    date_of_birth: string
    tos_accepted: boolean
    addresses: { type: 'home' }[]
    primary_phone: string
    password: string
  }
  early_qualification_task: {
    is_complete: boolean
    is_paying_out_of_pocket: boolean
    referrer_url: string
  }
  language: 'en' | 'es'
}
