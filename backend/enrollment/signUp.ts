import { randomUUID } from 'node:crypto'
import { formatResponse } from '@zelto/utils/keyCase'
import type { ApplicantAccountRequest, ApplicantUser, PhoneConfirmation } from '@zelto/wire/enrollment'
import { changePerson } from '../insurance/insuranceOf'
import { insuredUser } from '../insurance/insuredUser'
import { applicant, type Person, plainEmail, refuseTakenEmail } from '../people'
import { Refusal } from '../server/refusal'
import type { Subject } from '../server/Subject'
import { confirmCode, sendCode } from './phoneCodes'
import { sendSnakeCase } from './sendSnakeCase'

/** What applicants may change of themselves. */
const EDITABLE = [
  'firstName',
  'lastName',
  'usualName',
  'dateOfBirth',
  'gender',
  'sexAtBirth',
  'primaryPhone',
] satisfies (keyof ApplicantUser)[]

const isPhone = (text: unknown) => /^\d{3}-?\d{3}-?\d{4}$/.test(String(text))

/** Applicants send the midnight with which the day began where they are. In UTC it may be the day before. */
const birthdayOf = (midnight = '') => {
  const noon = new Date(Date.parse(midnight) + 12 * 3_600_000)
  return Number.isNaN(Number(noon)) ? undefined : noon.toISOString().slice(0, 10)
}

/** From the first interest to an account with a phone number that is proved. */
export const signUp: Subject = {
  start: (app, { people, sessions, mails, callerOf }) => {
    app.post('/api/v1/leads', async request => {
      const { email } = (request.body ?? {}) as { email?: string }
      if (!email) throw new Refusal(422, 'An email is needed.')
      return {}
    })

    app.post('/api/v1/users', async (request, reply) => {
      const { user, language = 'en' } = (request.body ?? {}) as Partial<ApplicantAccountRequest>
      if (typeof user?.primary_email !== 'string' || !user.password)
        throw new Refusal(422, 'An email and a password are needed.')
      const email = plainEmail(user.primary_email)
      refuseTakenEmail(people, email)
      const account = applicant(randomUUID(), email, user.password, {
        firstName: user.first_name,
        lastName: user.last_name,
        dateOfBirth: birthdayOf(user.date_of_birth),
        primaryPhone: user.primary_phone,
        communication: [{ preferred: true, languageCode: language }],
      })
      // A sample account may have had this address before, and keeps its data.
      const person: Person = { ...account, sampleEmail: '' }
      people.push(person)
      sendCode(person, mails)
      reply.code(201).header('x-zelto-token', sessions.open(person).token)
      return { zelto_id: person.zeltoId }
    })

    app.post('/api/v1/auth/phone/verify/start', async request => {
      sendCode(callerOf(request), mails)
      return {}
    })
    app.post('/api/v1/auth/phone/verify/confirm', async (request): Promise<PhoneConfirmation> => {
      const { verification_code } = (request.body ?? {}) as { verification_code?: string }
      return { verified: confirmCode(callerOf(request), verification_code) }
    })

    app.patch('/api/v1/users/self', async (request, reply) => {
      const person = callerOf(request)
      const user = insuredUser(person)
      const sent = formatResponse<ApplicantUser>(request.body)
      const { primaryPhone } = sent
      if (primaryPhone !== undefined && !isPhone(primaryPhone))
        throw new Refusal(422, 'This is no phone number.')
      const isNewPhone = primaryPhone !== undefined && primaryPhone !== user.primaryPhone
      const changes = Object.fromEntries(EDITABLE.map(field => [field, sent[field]]))
      const changed = changePerson(person, changes)
      if (isNewPhone) sendCode(person, mails)
      return sendSnakeCase(reply, changed)
    })
  },
}
