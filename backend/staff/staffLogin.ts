import { SAMPLE_PASSWORD } from '../samplePeople'
import type { Feature } from '../server/Feature'
import { HttpError } from '../server/HttpError'

const STAFF_EMAIL = 'staff@example.com'

/** The login of staff. The sample account has the same password as the sample patients. */
export const staffLogin: Feature = {
  addRoutes: (app, { staffSessions }) => {
    app.post('/staff/login', async (request, reply) => {
      const { email, password } = (request.body ?? {}) as { email?: unknown; password?: unknown }
      if (email !== STAFF_EMAIL || password !== SAMPLE_PASSWORD)
        throw new HttpError(401, 'The email or the password is not right.')
      const { session, cookie } = staffSessions.open()
      reply.header('Set-Cookie', cookie)
      return { csrf_token: session.csrfToken }
    })
    // After a reload, the page needs the token again.
    app.get('/staff/login', async request => ({
      csrf_token: staffSessions.requireSession(request).csrfToken,
    }))
  },
}
