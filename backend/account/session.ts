import type { LoginErrorBody } from '@zelto/wire/errors'
import type { LoginResponse, LoginRequest, RefreshAnswer, RefreshRequest } from '@zelto/wire/session'
import { findPerson } from '../people'
import { Refusal } from '../server/refusal'
import type { Subject } from '../server/Subject'

const loginRefusal = (status: number, error: string) =>
  new Refusal(status, error, { message: { error } } satisfies LoginErrorBody)

export const session: Subject = {
  start: (app, { people, sessions }) => {
    app.post('/api/v1/login', async (request): Promise<LoginResponse> => {
      const { email, password } = (request.body ?? {}) as Partial<LoginRequest>
      if (typeof email !== 'string' || typeof password !== 'string')
        throw loginRefusal(400, 'An email and a password are needed.')
      const person = findPerson(people, email)
      if (!person || password !== person.password)
        throw loginRefusal(401, 'The email or the password is not right.')
      const { token, refreshToken, expiration } = sessions.open(person)
      return {
        user_id: person.userId,
        zelto_id: person.zeltoId,
        token,
        expiration,
        refresh_token: refreshToken,
        no_auto_login: false,
        account_type: person.accountType,
      }
    })

    app.post('/api/v1/refresh_token', async (request): Promise<RefreshAnswer> => {
      const { refresh_token } = (request.body ?? {}) as Partial<RefreshRequest>
      const { token, refreshToken, expiration } = sessions.refresh(refresh_token)
      return { token, refreshToken, expiration }
    })

    app.post('/api/v1/logout', async (request, reply) => {
      sessions.close(sessions.of(request.headers.authorization))
      return reply.code(204).send()
    })
  },
}
