/*
 * Serves two routes over the people and sessions of one context: the first creates an account and
 * opens a session, the second reads the caller's enrollment. Without a given context each call
 * makes its own, so servers that should know the same accounts must be given the same one.
 */
import { randomUUID } from 'node:crypto'
import { formatBody } from '@zelto/utils/keyCase'
import type { ApplicantAccountRequest } from '@zelto/wire/enrollment'
import type { EnrollmentErrorBody } from '@zelto/wire/errors'
import type { Calls } from './calls'
import { makeContext } from './context'
import { findPerson, applicant } from './people'
import { Refusal } from './refusal'
import { makeServer } from './server'

/** The enrollment portal. */
export const makeEnrollment = (calls: Calls, { people, sessions, callerOf } = makeContext()) => {
  const app = makeServer(calls, (message): EnrollmentErrorBody => ({ error: { message } }))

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
    // Nothing is awaited since the check for a duplicate, so two requests at once can't both add
    // the same email.
    people.push(person)
    // The new person is signed in at once; the token travels in a header, not in the body.
    reply.code(201).header('x-zelto-token', sessions.open(person).token)
    return { zelto_id: person.zeltoId }
  })

  app.get('/api/v1/all-enrollment-statuses', async (request, reply) => {
    const { enrollment } = callerOf(request)
    if (!enrollment) throw new Refusal(404, 'This person has not applied.')
    return reply.type('application/json').send(formatBody(enrollment))
  })
  return app
}
