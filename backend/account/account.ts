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
import { day, emailOf, findPerson, ownProfile, type Person, startTreatment } from '../people'
import { Refusal } from '../server/refusal'
import type { Subject } from '../server/Subject'
import { sendStarterKit } from '../supplies/supplyOrders'

const check = (isRight: boolean, message: string) => {
  if (!isRight) throw new Refusal(422, message)
}

const setPassword = (person: Person, password?: string, repeated?: string) => {
  check(!!password, 'A password is needed.')
  check(password === repeated, 'The passwords are not the same.')
  person.password = password
}

/** Passwords, and the ways to become a patient. */
export const account: Subject = {
  start: (app, { people, mails, callerOf }) => {
    for (const person of people.filter(({ password }) => !password))
      mails.send(person, emailOf(person), 'Activate your account', '/account/confirm')

    app.post('/api/v1/password/forgot', async (request, reply) => {
      const { email } = (request.body ?? {}) as Partial<ForgotPasswordRequest>
      const person = findPerson(people, email)
      // The answer doesn't tell who has an account.
      if (person?.password) mails.send(person, emailOf(person), 'Set a new password', '/user/reset')
      return reply.code(204).send()
    })
    app.post('/api/v1/password/reset', async (request): Promise<ResetPasswordAnswer> => {
      const form = (request.body ?? {}) as Partial<ResetPasswordRequest>
      const link = `/user/reset/${form.reset_token}`
      setPassword(mails.readerOf(link), form.new_password, form.new_password_confirmation)
      mails.markUsed(link)
      return { message: 'Your password has been changed. Please log in with the new one.' }
    })

    app.get<{ Params: { token: string } }>('/api/v1/account/confirm/:token', async ({ params }) => {
      mails.readerOf(`/account/confirm/${params.token}`)
      return {}
    })
    app.post<{ Params: { token: string } }>(
      '/api/v1/account/confirm/:token',
      async ({ params, body }): Promise<ActivationAnswer> => {
        const form = (body ?? {}) as Partial<ActivationRequest>
        const link = `/account/confirm/${params.token}`
        const person = mails.readerOf(link)
        check(form.tos_account === true, 'The terms have to be accepted.')
        check(form.tos_text === true, 'Text messages have to be accepted.')
        setPassword(person, form.pwd, form.pwd_verify)
        mails.markUsed(link)
        // The link may have waited for days.
        ownProfile(person).registeredOn = day(0)
        return { message: { email: emailOf(person) } }
      },
    )

    app.post('/user/transition', async (request, reply) => {
      const person = callerOf(request)
      const { zelto_id } = (request.body ?? {}) as Partial<TransitionRequest>
      if (zelto_id !== person.zeltoId) throw new Refusal(403, 'Nobody can do this for another person.')
      if (!person.profile) {
        if (!singleActionsOf(person).some(({ slug }) => slug === START_TREATMENT_ACTION))
          throw new Refusal(403, 'The care team has not approved this person.')
        startTreatment(person, people)
        startJourney(person)
        // The first step of the journey is to unpack it.
        sendStarterKit(person)
      }
      return reply.code(204).send()
    })
  },
}
