import type { IdentityUser } from '@zelto/wire/identity'
import { changeEmail, emailOf, personWith } from '../people'
import type { Subject } from '../server/Subject'
import { changeIdentity, identityOf } from './identityOf'

/** Who people are. Staff look them up, and correct what is wrong. */
export const identity: Subject = {
  start: (app, { people, staff, mails }) => {
    app.get<{ Querystring: { identifier?: string } }>('/identity/users', async request => {
      staff.of(request)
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
        staff.of(request)
        const person = personWith(people, request.params.id)
        const { primary_email: email, ...others } = request.body ?? {}
        // If it is refused, nothing is changed.
        const before = emailOf(person)
        if (email?.address) changeEmail(people, person, email.address)
        if (emailOf(person) !== before) mails.forward(before, emailOf(person))
        changeIdentity(person, others)
        return identityOf(person)
      },
    )
  },
}
