import { camelCase } from '@zelto/utils/keyCase'
import { applicantStanding } from '../applicantStanding'

type Records = Parameters<typeof applicantStanding>[0]

/**
 * Why the enrollment can't go on. If several reasons apply, the first one counts. "Disqualified" means that the programme can't
 * treat this person, "not qualified" that their employer or health plan doesn't pay for it.
 */
const statusOf = (records: Records) => {
  const { getIsDQed: isDisqualified, getIsWaitlisted, getIsPrelaunch } = applicantStanding(records)
  if (isDisqualified()) return 'disqualified'
  if (getIsWaitlisted()) return 'waitlisted'
  if (getIsPrelaunch()) return 'prelaunch'
  // The page only opens for an applicant with one of these four. After a logout this is drawn for a moment, until the page is
  // gone.
  return 'not_qualified'
}

/**
 * Returns the name of the text for a reason that the portal has sent, such as "dqType1Diabetes" for "type_1_diabetes". The texts are in
 * `packages/translations/catalogs/enrollment/status.ts`. The page leaves out a reason that has no text there.
 */
const textName = (prefix: 'dq' | 'nq', reason: string) => camelCase(`${prefix}_${reason}`)

/** Returns the properties of the page that tells an applicant why their enrollment can't go on. */
export const statusPageProps = (records: Records) => {
  const { enrollmentStatus, opsTasks } = records
  const { applicationDisplayName, eligibilityQualifications } = opsTasks?.deployment ?? {}
  const { getIsDQed: isDisqualified, getIsNotQualified } = applicantStanding(records)
  const reasons = isDisqualified() ? enrollmentStatus?.disqualifications : undefined
  const criteria = getIsNotQualified() ? eligibilityQualifications : undefined
  return {
    status: statusOf(records),
    /** The employer or health plan through which the applicant has come. */
    deployment: applicationDisplayName,
    disqualifications: reasons?.map(({ disqualificationId }) => textName('dq', disqualificationId)),
    /** Whom the health plan covers. */
    nonQualifications: criteria?.map(code => textName('nq', code)),
  }
}
