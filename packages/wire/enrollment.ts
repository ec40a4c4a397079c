// Calls to the enrollment portal. It sends snake_case keys, which the enrollment client turns into the keys given here.

export interface EarlyQualificationTask {
  isComplete?: boolean
  isSkippingIntakeCall?: boolean
}

export interface RoviviHistoryTask {
  isComplete?: boolean
}

export interface EnrollmentStatusRecord {
  /** "red", together with disqualifications, means that the applicant can't take part. */
  enrollmentIndicator?: string
  disqualifications?: { disqualificationId: string }[]
}

/** What the portal's staff have to do for the applicant. */
export interface OpsTasks {
  deployment?: object
  /** The intake call. */
  ic?: object
  /** The visit to a provider. */
  hp?: object
  labs?: object
}

export interface ApplicantUser {
  zeltoId?: string
  firstName?: string
  lastName?: string
  primaryPhone?: string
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
