import { randomUUID } from 'node:crypto'
import { formatResponse } from '@zelto/utils/keyCase'
import type { ApplicantAccountRequest, ApplicantUser, PhoneConfirmation } from '@zelto/wire/enrollment'
import { saveInsuredPerson } from '../insurance/insuranceOf'
import { insuredPersonOf } from '../insurance/insuredPerson'
import { type Person, normalizeEmail, requireUnusedEmail } from '../people'
import { createApplicant } from '../samplePeople'
import type { Feature } from '../server/Feature'
import { HttpError } from '../server/HttpError'
import { confirmCode, sendCode } from './phoneCodes'
import { sendSnakeCase } from './sendSnakeCase'

/** The fields that applicants can change themselves. */
const EDITABLE_FIELDS = [
  'firstName',
  'lastName',
  'usualName',
  'dateOfBirth',
  'gender',
  'sexAtBirth',
  'primaryPhone',
] satisfies (keyof ApplicantUser)[]

const isPhone = (text: unknown) => /^\d{3}-?\d{3}-?\d{4}$/.test(String(text))

/**
 * The app sends a birthday as the midnight at which it began in the person's time zone. In UTC that may be the day before, but
 * twelve hours later it's the right day nearly everywhere.
 */
const birthdayOf = (midnight = '') => {
  const noon = new Date(Date.parse(midnight) + 12 * 3_600_000)
  return Number.isNaN(Number(noon)) ? undefined : noon.toISOString().slice(0, 10)
}

/** The account of an applicant: how it is created, how its phone number is verified, and how its data are changed. */
export const signUp: Feature = {
  addRoutes: (app, { people, sessions, mails, requirePerson }) => {
    app.post('/api/v1/leads', async request => {
      const { email } = (request.body ?? {}) as { email?: string }
      if (!email) throw new HttpError(422, 'An email is needed.')
      return {}
    })

    app.post('/api/v1/users', async (request, reply) => {
      const { user, language = 'en' } = (request.body ?? {}) as Partial<ApplicantAccountRequest>
      if (typeof user?.primary_email !== 'string' || !user.password)
        throw new HttpError(422, 'An email and a password are needed.')
      const email = normalizeEmail(user.primary_email)
      requireUnusedEmail(people, email)
      const account = createApplicant({
        zeltoId: randomUUID(),
        email,
        password: user.password,
        user: {
          firstName: user.first_name,
          lastName: user.last_name,
          dateOfBirth: birthdayOf(user.date_of_birth),
          primaryPhone: user.primary_phone,
          communication: [{ preferred: true, languageCode: language }],
        },
      })
      // A sample account may have had this email address before. The new one must not get its sample data.
      const person: Person = { ...account, sampleEmail: '' }
      people.push(person)
      sendCode(person, mails)
      reply.code(201).header('x-zelto-token', sessions.open(person).token)
      return { zelto_id: person.zeltoId }
    })

    app.post('/api/v1/auth/phone/verify/start', async request => {
      sendCode(requirePerson(request), mails)
      return {}
    })
    app.post('/api/v1/auth/phone/verify/confirm', async (request): Promise<PhoneConfirmation> => {
      const { verification_code } = (request.body ?? {}) as { verification_code?: string }
      return { verified: confirmCode(requirePerson(request), verification_code) }
    })

    app.patch('/api/v1/users/self', async (request, reply) => {
      const person = requirePerson(request)
      const user = insuredPersonOf(person)
      const sent = formatResponse<ApplicantUser>(request.body)
      const { primaryPhone } = sent
      if (primaryPhone !== undefined && !isPhone(primaryPhone))
        throw new HttpError(422, 'This is no phone number.')
      const isNewPhone = primaryPhone !== undefined && primaryPhone !== user.primaryPhone
      // Fields that weren't sent are undefined, and stay as they are.
      const changes = Object.fromEntries(EDITABLE_FIELDS.map(field => [field, sent[field]]))
      const changed = saveInsuredPerson(person, changes)
      if (isNewPhone) sendCode(person, mails)
      return sendSnakeCase(reply, changed)
    })
  },
}
