import type { LoginErrorBody } from '@zelto/wire/errors'
import type { LoginResponse, LoginRequest, RefreshAnswer, RefreshRequest } from '@zelto/wire/session'
import { findPersonByEmail } from '../people'
import type { Feature } from '../server/Feature'
import { HttpError } from '../server/HttpError'

const loginRefusal = (status: number, error: string) =>
  new HttpError(status, error, { message: { error } } satisfies LoginErrorBody)

/** Login, logout, and new tokens in exchange for a refresh token. */
export const session: Feature = {
  addRoutes: (app, { people, sessions }) => {
    app.post('/api/v1/login', async (request): Promise<LoginResponse> => {
      const { email, password } = (request.body ?? {}) as Partial<LoginRequest>
      if (typeof email !== 'string' || typeof password !== 'string')
        throw loginRefusal(400, 'An email and a password are needed.')
      const person = findPersonByEmail(people, email)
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
      sessions.close(sessions.requireSession(request.headers.authorization))
      return reply.code(204).send()
    })
  },
}
