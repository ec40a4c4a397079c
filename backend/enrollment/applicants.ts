import { randomUUID } from 'node:crypto'
import { formatResponse, snakeCase } from '@zelto/utils/keyCase'
import { copyWithKeys } from '@zelto/utils/values'
import type {
  ApplicantAccountRequest,
  RoviviHistoryAnswer,
  RoviviHistoryTask,
  ScheduledIntakeCalls,
} from '@zelto/wire/enrollment'
import { applicant, findPerson } from '../people'
import { Refusal } from '../server/refusal'
import type { Subject } from '../server/Subject'
import { enrollmentOf } from './enrollmentOf'
import { sendSnakeCase } from './sendSnakeCase'

/** The accounts of applicants, and how far their enrollment is. */
export const applicants: Subject = {
  start: (app, { people, sessions, callerOf }) => {
    app.post('/api/v1/users', async (request, reply) => {
      const { user, language = 'en' } = (request.body ?? {}) as Partial<ApplicantAccountRequest>
      if (typeof user?.primary_email !== 'string' || !user.password)
        throw new Refusal(422, 'An email and a password are needed.')
      const email = user.primary_email.trim().toLowerCase()
      if (findPerson(people, email)) throw new Refusal(422, 'There is an account with this email already.')
      const person = applicant(randomUUID(), email, user.password, {
        firstName: user.first_name,
        lastName: user.last_name,
        primaryPhone: user.primary_phone,
        communication: [{ preferred: true, languageCode: language }],
      })
      people.push(person)
      reply.code(201).header('x-zelto-token', sessions.open(person).token)
      return { zelto_id: person.zeltoId }
    })

    app.get('/api/v1/all-enrollment-statuses', async (request, reply) =>
      sendSnakeCase(reply, enrollmentOf(callerOf(request))),
    )

    app.patch('/api/v1/applicant_tasks/rovivi_history', async request => {
      const enrollment = enrollmentOf(callerOf(request))
      const roviviHistory = {
        ...enrollment.tasks?.roviviHistory,
        ...formatResponse<RoviviHistoryTask>(request.body),
      }
      enrollment.tasks = { ...enrollment.tasks, roviviHistory }
      const answer: RoviviHistoryAnswer = { labsRequirement: 'UNDETERMINED' }
      return { ...(copyWithKeys(roviviHistory, snakeCase) as object), ...answer }
    })

    app.get('/api/v1/scheduled_intake_calls', async (request): Promise<ScheduledIntakeCalls> => {
      enrollmentOf(callerOf(request))
      return { collection: [] }
    })
  },
}
