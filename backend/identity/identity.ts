import type { IdentityUser } from '@zelto/wire/identity'
import { changeEmail, emailOf, requirePersonById } from '../people'
import type { Feature } from '../server/Feature'
import { changeIdentity, identityOf } from './identityOf'

/** Lets staff find people and correct their names, addresses and contact data. `requireSession` refuses everybody else. */
export const identity: Feature = {
  addRoutes: (app, { people, staffSessions, mails }) => {
    app.get<{ Querystring: { identifier?: string } }>('/identity/users', async request => {
      staffSessions.requireSession(request)
      const { identifier } = request.query
      return people
        .map(identityOf)
        .filter(
          ({ zelto_id, date_of_birth }) =>
            identifier && (zelto_id === identifier || date_of_birth === identifier),
        )
    })
    app.patch<{ Params: { id: string }; Body: Partial<IdentityUser> | null }>(
      '/identity/users/:id',
      async request => {
        staffSessions.requireSession(request)
        const person = requirePersonById(people, request.params.id)
        const { primary_email: email, ...others } = request.body ?? {}
        // The email address comes first. If somebody else has it, the request is refused before anything has changed.
        const previousEmail = emailOf(person)
        if (email?.address) changeEmail(people, person, email.address)
        if (emailOf(person) !== previousEmail) mails.resendUnusedLinks(previousEmail, emailOf(person))
        changeIdentity(person, others)
        return identityOf(person)
      },
    )
  },
}
