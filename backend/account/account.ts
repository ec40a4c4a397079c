import type {
  ActivationAnswer,
  ActivationRequest,
  ForgotPasswordRequest,
  ResetPasswordAnswer,
  ResetPasswordRequest,
  TransitionRequest,
} from '@zelto/wire/account'
import { START_TREATMENT_ACTION } from '../enrollment/enrollmentContent'
import { singleActionsOf, startJourney } from '../journey/assignedActions'
import { emailOf, findPersonByEmail, requireProfile, type Person } from '../people'
import { dateDaysAgo } from '../sampleDates'
import type { Feature } from '../server/Feature'
import { HttpError } from '../server/HttpError'
import { orderStarterKit } from '../supplies/supplyOrders'
import { startTreatment } from './startTreatment'

/** Refuses the request unless the condition is met. */
const requireThat = (isMet: boolean, message: string) => {
  if (!isMet) throw new HttpError(422, message)
}

const setPassword = (person: Person, password?: string, repeated?: string) => {
  requireThat(!!password, 'A password is needed.')
  requireThat(password === repeated, 'The passwords are not the same.')
  person.password = password
}

/** Passwords, the activation of new accounts, and the step from applicant to patient. */
export const account: Feature = {
  addRoutes: (app, { people, mails, requirePerson }) => {
    for (const person of people.filter(({ password }) => !password))
      mails.sendLink(person, emailOf(person), 'Activate your account', '/account/confirm')

    app.post('/api/v1/password/forgot', async (request, reply) => {
      const { email } = (request.body ?? {}) as Partial<ForgotPasswordRequest>
      const person = findPersonByEmail(people, email)
      // The response is the same for unknown addresses, so that nobody can find out who has an account.
      if (person?.password) mails.sendLink(person, emailOf(person), 'Set a new password', '/user/reset')
      return reply.code(204).send()
    })
    app.post('/api/v1/password/reset', async (request): Promise<ResetPasswordAnswer> => {
      const form = (request.body ?? {}) as Partial<ResetPasswordRequest>
      const link = `/user/reset/${form.reset_token}`
      setPassword(mails.requireRecipient(link), form.new_password, form.new_password_confirmation)
      mails.expireLink(link)
      return { message: 'Your password has been changed. Please log in with the new one.' }
    })

    app.get<{ Params: { token: string } }>('/api/v1/account/confirm/:token', async ({ params }) => {
      mails.requireRecipient(`/account/confirm/${params.token}`)
      return {}
    })
    app.post<{ Params: { token: string } }>(
      '/api/v1/account/confirm/:token',
      async ({ params, body }): Promise<ActivationAnswer> => {
        const form = (body ?? {}) as Partial<ActivationRequest>
        const link = `/account/confirm/${params.token}`
        const person = mails.requireRecipient(link)
        requireThat(form.tos_account === true, 'The terms have to be accepted.')
        requireThat(form.tos_text === true, 'Text messages have to be accepted.')
        setPassword(person, form.pwd, form.pwd_verify)
        mails.expireLink(link)
        // The person may have got the link days ago. Their first day is today.
        requireProfile(person).registeredOn = dateDaysAgo(0)
        return { message: { email: emailOf(person) } }
      },
    )

    app.post('/user/transition', async (request, reply) => {
      const person = requirePerson(request)
      const { zelto_id } = (request.body ?? {}) as Partial<TransitionRequest>
      if (zelto_id !== person.zeltoId) throw new HttpError(403, 'Nobody can do this for another person.')
      if (!person.profile) {
        if (!singleActionsOf(person).some(({ slug }) => slug === START_TREATMENT_ACTION))
          throw new HttpError(403, 'The care team has not approved this person.')
        startTreatment(person, people)
        startJourney(person)
        // In the first action of the journey, the patient unpacks the starter kit.
        orderStarterKit(person)
      }
      return reply.code(204).send()
    })
  },
}
