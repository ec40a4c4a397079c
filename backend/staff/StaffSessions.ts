import { randomBytes } from 'node:crypto'
import type { FastifyRequest } from 'fastify'
import { Refusal } from '../server/refusal'

const COOKIE = 'staff_session'

const makeToken = () => randomBytes(24).toString('hex')

interface StaffSession {
  id: string
  /** Proves that a form comes from a page of the website: other sites can't read it. */
  csrfToken: string
}

/** Those who have logged in on the website as staff. Their browsers hold the session in a cookie. */
export class StaffSessions {
  private all: StaffSession[] = []

  /** Gives the session with the header that hands it to the browser. */
  open() {
    const session = { id: makeToken(), csrfToken: makeToken() }
    this.all.push(session)
    return { session, cookie: `${COOKIE}=${session.id}; Path=/; HttpOnly; SameSite=Strict` }
  }

  find({ headers }: FastifyRequest) {
    const id = headers.cookie
      ?.split(/;\s*/)
      .find(each => each.startsWith(`${COOKIE}=`))
      ?.slice(COOKIE.length + 1)
    return this.all.find(session => session.id === id)
  }

  of(request: FastifyRequest) {
    const session = this.find(request)
    if (!session) throw new Refusal(401, 'Only staff can do this. Please log in.')
    return session
  }
}
