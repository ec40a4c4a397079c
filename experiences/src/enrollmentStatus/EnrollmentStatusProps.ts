/** What the pages tell of an application. */
export interface EnrollmentStatusProps {
  /** "prelaunch", "waitlisted", "soft_waitlisted", "not_qualified" or "disqualified" */
  status: string
  /** Who pays, as applicants know them. */
  deployment?: string
  deploymentKey?: string
  /** When the programme begins at this payer: "2026-03-05" */
  goLiveDate?: string
  /** Why the applicant can't be treated, as keys of the catalog: "dqType1Diabetes" */
  disqualifications?: string[]
  /** Whom the payer covers, likewise: "nqType2" */
  nonQualifications?: string[]
  /** Whether the reader has referred the applicant. */
  isReferral?: boolean
}
