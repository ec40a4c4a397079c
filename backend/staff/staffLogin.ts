import { SAMPLE_PASSWORD } from '../people'
import { Refusal } from '../server/refusal'
import type { Subject } from '../server/Subject'

const STAFF_EMAIL = 'staff@example.com'

/** Lets staff into their pages of the website. */
export const staffLogin: Subject = {
  start: (app, { staff }) => {
    app.post('/staff/login', async (request, reply) => {
      const { email, password } = (request.body ?? {}) as { email?: unknown; password?: unknown }
      if (email !== STAFF_EMAIL || password !== SAMPLE_PASSWORD)
        throw new Refusal(401, 'The email or the password is not right.')
      const { session, cookie } = staff.open()
      reply.header('Set-Cookie', cookie)
      return { csrf_token: session.csrfToken }
    })
    // The page asks for it after a reload.
    app.get('/staff/login', async request => ({ csrf_token: staff.of(request).csrfToken }))
  },
}
