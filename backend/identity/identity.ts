import type { IdentityUser } from '@zelto/wire/identity'
import { Refusal } from '../server/refusal'
import type { Subject } from '../server/Subject'
import { changeIdentity, identityOf } from './identityOf'

/** Who people are. Staff look them up, and correct what is wrong. */
export const identity: Subject = {
  start: (app, { people, staff }) => {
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
        const person = people.find(({ zeltoId }) => zeltoId === request.params.id)
        if (!person) throw new Refusal(404, 'There is no such person.')
        changeIdentity(person, request.body ?? {})
        return identityOf(person)
      },
    )
  },
}
