import { camelCase } from '@zelto/utils/keyCase'
import { applicantStanding } from '../applicantStanding'

/** What the status page tells of an applicant. */
export const statusPageProps = (records: Parameters<typeof applicantStanding>[0]) => {
  const { enrollmentStatus, opsTasks } = records
  const { applicationDisplayName, eligibilityQualifications } = opsTasks?.deployment ?? {}
  const { getIsDQed, getIsWaitlisted, getIsPrelaunch, getIsNotQualified } = applicantStanding(records)
  const reasons = getIsDQed() ? enrollmentStatus?.disqualifications : undefined
  const criteria = getIsNotQualified() ? eligibilityQualifications : undefined
  return {
    status:
      (getIsDQed() && 'disqualified') ||
      (getIsWaitlisted() && 'waitlisted') ||
      (getIsPrelaunch() && 'prelaunch') ||
      'not_qualified',
    deployment: applicationDisplayName,
    disqualifications: reasons?.map(({ disqualificationId }) => camelCase(`dq_${disqualificationId}`)),
    nonQualifications: criteria?.map(code => camelCase(`nq_${code}`)),
  }
}
