import { randomBytes } from 'node:crypto'
import type { FastifyRequest } from 'fastify'
import { HttpError } from '../server/HttpError'

const COOKIE = 'staff_session'

const makeToken = () => randomBytes(24).toString('hex')

interface StaffSession {
  id: string
  /** Proves that a form was sent by a page of this website. Other sites can't read the token. */
  csrfToken: string
}

/** The sessions of staff, who log in on the website. Their browsers store the session's id in a cookie. */
export class StaffSessions {
  private all: StaffSession[] = []

  /** Opens a session. `cookie` is the value of the `Set-Cookie` header that stores it in the browser. */
  open() {
    const session = { id: makeToken(), csrfToken: makeToken() }
    this.all.push(session)
    return { session, cookie: `${COOKIE}=${session.id}; Path=/; HttpOnly; SameSite=Strict` }
  }

  /** The session of a request. Undefined if it doesn't come from staff. */
  find({ headers }: FastifyRequest) {
    const id = headers.cookie
      ?.split(/;\s*/)
      .find(each => each.startsWith(`${COOKIE}=`))
      ?.slice(COOKIE.length + 1)
    return this.all.find(session => session.id === id)
  }

  /** Like `find`, but refuses requests that don't come from staff. */
  requireSession(request: FastifyRequest) {
    const session = this.find(request)
    if (!session) throw new HttpError(401, 'Only staff can do this. Please log in.')
    return session
  }
}
