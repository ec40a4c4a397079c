import { camelCase } from '@zelto/utils/keyCase'
import { applicantStanding } from '../applicantStanding'

type Records = Parameters<typeof applicantStanding>[0]

/**
 * Why the enrollment can't go on. If several reasons apply, the first one counts. "Disqualified" means that the programme can't
 * treat this person, "not qualified" that their employer or health plan doesn't pay for it.
 */
const statusOf = (records: Records) => {
  const { getIsDQed, getIsWaitlisted, getIsPrelaunch } = applicantStanding(records)
  if (getIsDQed()) return 'disqualified'
  if (getIsWaitlisted()) return 'waitlisted'
  if (getIsPrelaunch()) return 'prelaunch'
  // The page only opens for an applicant with one of these four. After a logout this is drawn for a moment, until the page is
  // gone.
  return 'not_qualified'
}

/**
 * The properties of the page that tells an applicant why their enrollment can't go on. The reasons are names of texts in
 * `packages/translations/catalogs/enrollment/status.ts`, such as "dqType1Diabetes" for the portal's "type_1_diabetes". The
 * page leaves out a reason that has no text there.
 */
export const statusPageProps = (records: Records) => {
  const { enrollmentStatus, opsTasks } = records
  const { applicationDisplayName, eligibilityQualifications } = opsTasks?.deployment ?? {}
  const { getIsDQed, getIsNotQualified } = applicantStanding(records)
  const reasons = getIsDQed() ? enrollmentStatus?.disqualifications : undefined
  const criteria = getIsNotQualified() ? eligibilityQualifications : undefined
  return {
    status: statusOf(records),
    /** The employer or health plan through which the applicant has come. */
    deployment: applicationDisplayName,
    disqualifications: reasons?.map(({ disqualificationId }) => camelCase(`dq_${disqualificationId}`)),
    /** Whom the health plan covers. */
    nonQualifications: criteria?.map(code => camelCase(`nq_${code}`)),
  }
}
