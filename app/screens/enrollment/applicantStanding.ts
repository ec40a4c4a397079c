import { enrollmentStanding } from '@zelto/experiences/contexts/enrollmentStanding'

type Records = Parameters<typeof enrollmentStanding>[0]

/** What keeps an applicant from going on in the app. A soft waitlist doesn't. */
export const applicantStanding = ({ opsTasks, ...records }: Records) =>
  enrollmentStanding({
    ...records,
    opsTasks: opsTasks && { ...opsTasks, deployment: { ...opsTasks.deployment, isSoftWaitlisted: false } },
  })
