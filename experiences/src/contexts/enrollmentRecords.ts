import { noop } from '@zelto/utils/noop'
import {
  type AllEnrollmentStatuses,
  type ApplicantUser,
  type ScheduledCallList,
} from '@zelto/wire/enrollment'
import { type EnrollmentState } from './enrollmentState'
import { type Requests } from './RequestContext'

/** Returns the fields of the state that the portal's response brings. Throws if the response is incomplete. */
export const readRecords = ({
  tasks,
  user,
  status,
  opsTasks,
  intakeUrl,
  labsRequirement,
}: AllEnrollmentStatuses) => {
  if (!tasks || !user) throw new Error('The answer is incomplete')
  const preferredLanguage = user.communication?.find(({ preferred }) => preferred)?.languageCode
  return {
    earlyQualification: tasks.earlyQualification,
    roviviHistory: tasks.roviviHistory,
    enrollmentStatus: status ?? null,
    opsTasks: opsTasks ?? null,
    intakeUrl,
    ...(labsRequirement && { labsRequirement }),
    user: { ...user, preferredLanguage },
  } satisfies Partial<EnrollmentState>
}

/** Undefined if the calls can't be loaded. The portal finds them by the email address, so without one there are none. */
export const loadIntakeCalls = async (
  epGet: Requests['epGet'],
  user: ApplicantUser,
): Promise<ScheduledCallList | undefined> =>
  user.primaryEmail ? epGet('/scheduled_intake_calls').catch(noop) : undefined
