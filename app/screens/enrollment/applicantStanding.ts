import { enrollmentStanding } from '@zelto/experiences/contexts/enrollmentStanding'

type Records = Parameters<typeof enrollmentStanding>[0]

/**
 * What may keep an applicant from going on in the app, as functions such as `getIsWaitlisted`. The websites use the same
 * rules, with one difference: in the app, applicants on a "soft" waitlist go on as if they weren't on it.
 */
export const applicantStanding = ({ opsTasks, ...records }: Records) =>
  enrollmentStanding({
    ...records,
    opsTasks: opsTasks && { ...opsTasks, deployment: { ...opsTasks.deployment, isSoftWaitlisted: false } },
  })
