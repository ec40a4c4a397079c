/** What the status pages need to know about an application. */
export interface EnrollmentStatusProps {
  /** "prelaunch", "waitlisted", "soft_waitlisted", "not_qualified" or "disqualified" */
  status: string
  /** The name of the employer or health plan that pays for the treatment (the "payer"). */
  deployment?: string
  /** The payer's key in the back end. */
  deploymentKey?: string
  /** The day on which the programme starts at this payer: "2026-03-05" */
  goLiveDate?: string
  /** The reasons why the applicant can't be treated, as keys of messages: "dqType1Diabetes" */
  disqualifications?: string[]
  /** The conditions under which the payer pays, as keys of messages: "nqType2" */
  nonQualifications?: string[]
  /** Whether the page is for somebody who has referred the applicant, and not for the applicant. */
  isReferral?: boolean
}

/** What `EnrollmentStatusScreen` passes to the part of the page that belongs to the status. */
export interface StatusDetailsProps extends Omit<EnrollmentStatusProps, 'status' | 'deploymentKey'> {
  /** Called by the button with which disqualified applicants correct their answers. */
  onInfoCalloutButtonPress?: () => void
  /** Called by the button with which applicants go on although they are on a waitlist or not covered. */
  onContinueButtonPress?: () => void
}
