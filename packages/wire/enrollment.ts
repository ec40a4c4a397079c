import type { DynamicFormSchema } from './dynamicForm'

// Calls to the enrollment portal. It sends snake_case keys, which the enrollment client turns into the keys given here.

/** Basic information, with the answers under the keys of the portal's form. */
export interface EarlyQualificationTask {
  isComplete?: boolean
  isSkippingIntakeCall?: boolean
  /** "not_qualified" if the applicant doesn't meet the conditions of who pays. */
  employerEligibilityQualification?: string
  /** The key of the deployment under which the person has applied. */
  employerId?: string
  createdOn?: string
  diabetesDiagnosis?: string
  primaryLanguage?: string
  /** Begins with "ext_" if somebody outside has referred the applicant. */
  referralChannelOptOther?: string
  [answer: string]: unknown
}

/** The health history, with the answers under the keys of the portal's forms. */
export interface RoviviHistoryTask {
  isComplete?: boolean
  /** Whether the insurance may pay the programme directly. */
  aobAccepted?: boolean
  homeState?: string
  homeZip?: string
  [answer: string]: unknown
}

/** PATCH /api/v1/applicant_tasks/rovivi_history with the new answers. The others stay. */
export interface RoviviHistoryAnswer {
  /** "NOT_REQUIRED" if the applicant may do without lab work. */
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
    /** Who pays, as applicants know them. */
    applicationDisplayName?: string
    /** What the payer asks for, in snake case: "type2" */
    eligibilityQualifications?: string[]
    isPrelaunch?: boolean
    isWaitlisted?: boolean
    isSoftWaitlisted?: boolean
  }
  /** The intake call. */
  ic?: OpsTask
  /** The visit to a provider. */
  hp?: OpsTask & {
    /** "scheduled", "completed", "missed" or "canceled", among others, in any case. */
    visit?: { hpVisitTaskStatus?: string | null }
  }
  labs?: OpsTask
}

/** GET /api/v1/users/self */
export interface ApplicantUser {
  zeltoId?: string
  firstName?: string
  lastName?: string
  usualName?: string
  primaryPhone?: string
  primaryEmail?: string
  phoneVerified?: boolean
  dateOfBirth?: string
  /** "m", "f" or "o" */
  gender?: string
  /** "m" or "f". Asked of people whose gender is "o". */
  sexAtBirth?: string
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

/**
 * GET /api/v1/scheduled_intake_calls?event_type=, with "ic" for the call with an advisor, "cic" for the visit to a provider,
 * and all of them without a type. And GET /api/v1/scheduled_intake_calls/:id/invitees?is_in_spanish=
 */
export interface ScheduledCallList {
  pagination?: { count?: number }
  /** The addresses hold the ids: "…/scheduled_events/7/invitees/12" */
  collection: { uri: string }[]
  /** Of invitees: adds the call to a calendar. */
  googleCalendarSchedulingLink?: string
}

/** GET /api/v1/lab_options */
export interface LabOptions {
  labOptions?: { optionId: string; formUrl?: string }[]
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

/** POST /api/v1/leads: somebody wants to apply. */
export interface LeadRecord {
  firstName: string
  lastName: string
  email: string
}

/** POST /api/v1/auth/phone/verify/confirm {verification_code} */
export interface PhoneConfirmation {
  verified: boolean
}
