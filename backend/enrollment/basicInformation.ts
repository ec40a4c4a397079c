import { formatResponse } from '@zelto/utils/keyCase'
import type { EarlyQualificationTask } from '@zelto/wire/enrollment'
import type { Subject } from '../server/Subject'
import { enrollmentOf } from './enrollmentOf'
import { qualify } from './qualify'
import { sendSnakeCase } from './sendSnakeCase'

/** What the portal itself decides. Forms send it back with the answers. */
const OWN_FIELDS = [
  'createdOn',
  'employerEligibilityQualification',
  'employerId',
  'isSkippingIntakeCall',
  'primaryLanguage',
  'referralChannelOptOther',
] satisfies (keyof EarlyQualificationTask)[]

export const basicInformation: Subject = {
  start: (app, { callerOf }) => {
    app.patch('/api/v1/applicant_tasks/early_qualification', async (request, reply) => {
      const enrollment = enrollmentOf(callerOf(request))
      const sent = formatResponse<EarlyQualificationTask>(request.body)
      for (const field of OWN_FIELDS) delete sent[field]
      const earlyQualification = { ...enrollment.tasks?.earlyQualification, ...sent }
      enrollment.tasks = { ...enrollment.tasks, earlyQualification }
      qualify(enrollment)
      return sendSnakeCase(reply, earlyQualification)
    })
  },
}
