import { randomUUID } from 'node:crypto'
import { schema as roviviProfile } from '@zelto/experiences/roviviProfile/schema'
import { formatBody, formatResponse, snakeCase } from '@zelto/utils/keyCase'
import { copyWithKeys } from '@zelto/utils/values'
import type {
  ApplicantAccountRequest,
  RoviviHistoryAnswer,
  RoviviHistoryTask,
  RoviviProfileForms,
  ScheduledIntakeCalls,
} from '@zelto/wire/enrollment'
import type { EnrollmentErrorBody } from '@zelto/wire/errors'
import type { FastifyReply, FastifyRequest } from 'fastify'
import { findPerson, applicant } from '../people'
import type { Calls } from '../server/calls'
import { makeContext } from '../server/context'
import { Refusal } from '../server/refusal'
import { makeServer } from '../server/server'
import { checkAddress } from './addresses'
import { aboutYou, eligibility, roviviProfileCompletion } from './enrollmentForms'
import { findPhysicians } from './physicians'

/** The portal writes all keys in snake case. */
const send = (reply: FastifyReply, body: unknown) => reply.type('application/json').send(formatBody(body))

/** The enrollment portal. */
export const makeEnrollment = (calls: Calls, { people, sessions, callerOf } = makeContext()) => {
  const app = makeServer(calls, (message): EnrollmentErrorBody => ({ error: { message } }))

  const enrollmentOf = (request: FastifyRequest) => {
    const { enrollment } = callerOf(request)
    if (!enrollment) throw new Refusal(404, 'This person has not applied.')
    return enrollment
  }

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

  app.get('/api/v1/all-enrollment-statuses', async (request, reply) => send(reply, enrollmentOf(request)))

  app.patch('/api/v1/applicant_tasks/rovivi_history', async request => {
    const enrollment = enrollmentOf(request)
    const roviviHistory = {
      ...enrollment.tasks?.roviviHistory,
      ...formatResponse<RoviviHistoryTask>(request.body),
    }
    enrollment.tasks = { ...enrollment.tasks, roviviHistory }
    const answer: RoviviHistoryAnswer = { labsRequirement: 'UNDETERMINED' }
    return { ...(copyWithKeys(roviviHistory, snakeCase) as object), ...answer }
  })

  app.get('/api/v1/scheduled_intake_calls', async (request): Promise<ScheduledIntakeCalls> => {
    enrollmentOf(request)
    return { collection: [] }
  })

  app.get<{ Querystring: Record<string, string> }>('/api/v1/forms/rovivi-profile', async (request, reply) => {
    enrollmentOf(request)
    const withCompletion = request.query.include_completion_schema === 'true'
    const forms: RoviviProfileForms = {
      formSchema: roviviProfile,
      ...(withCompletion && { formCompletionSchema: roviviProfileCompletion }),
    }
    return send(reply, forms)
  })

  for (const [name, schema] of Object.entries({ 'about-you': aboutYou, eligibility }))
    app.get(`/api/v1/forms/${name}`, async (request, reply) => {
      enrollmentOf(request)
      return send(reply, schema)
    })

  app.post('/api/v1/address-validation', async request => {
    callerOf(request)
    return checkAddress(request.body)
  })

  app.get('/api/v1/physicians', async (request, reply) => {
    callerOf(request)
    return send(reply, findPhysicians(request.query))
  })
  return app
}
