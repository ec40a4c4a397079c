import { formatResponse } from '@zelto/utils/keyCase'
import type { EarlyQualificationTask } from '@zelto/wire/enrollment'
import type { Feature } from '../server/Feature'
import { qualify } from './qualify'
import { requireEnrollment } from './requireEnrollment'
import { sendSnakeCase } from './sendSnakeCase'

/** The fields that only the portal may change. The app's forms send them back together with the answers. */
const READ_ONLY_FIELDS = [
  'createdOn',
  'employerEligibilityQualification',
  'employerId',
  'isSkippingIntakeCall',
  'primaryLanguage',
  'referralChannelOptOther',
] satisfies (keyof EarlyQualificationTask)[]

/** Stores the answers to the first questions of the application, and decides whether the person can take part. */
export const basicInformation: Feature = {
  addRoutes: (app, { requirePerson }) => {
    app.patch('/api/v1/applicant_tasks/early_qualification', async (request, reply) => {
      const enrollment = requireEnrollment(requirePerson(request))
      const sent = formatResponse<EarlyQualificationTask>(request.body)
      for (const field of READ_ONLY_FIELDS) delete sent[field]
      const earlyQualification = { ...enrollment.tasks?.earlyQualification, ...sent }
      enrollment.tasks = { ...enrollment.tasks, earlyQualification }
      qualify(enrollment)
      return sendSnakeCase(reply, earlyQualification)
    })
  },
}
