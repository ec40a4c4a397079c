import { randomBytes } from 'node:crypto'
import type { Person } from '../people'
import { HttpError } from './HttpError'

const TOKEN_LIFETIME_S = 3600

interface Session {
  person: Person
  token: string
  refreshToken: string
  /** In whole seconds since the epoch. */
  expiration: number
}

const makeToken = () => randomBytes(24).toString('hex')

/** The sessions of patients and applicants. Staff have `StaffSessions`. */
export class Sessions {
  /** In the order in which they were opened. */
  private all: Session[] = []
  private lastStarts = new Map<Person, Date>()

  open(person: Person): Session {
    const session = {
      person,
      token: makeToken(),
      refreshToken: makeToken(),
      expiration: Math.floor(Date.now() / 1000) + TOKEN_LIFETIME_S,
    }
    this.all.push(session)
    this.lastStarts.set(person, new Date())
    return session
  }

  /** Opens a new session in place of the one with this refresh token. So each refresh token works only once. */
  refresh(refreshToken: unknown): Session {
    const session = this.all.find(each => each.refreshToken === refreshToken)
    if (!session) throw new HttpError(401, 'Your session has ended. Please log in again.')
    this.close(session)
    return this.open(session.person)
  }

  /** Undefined if the token isn't valid any more. */
  find(token: string | undefined) {
    return this.all.find(each => each.token === token && each.expiration > Date.now() / 1000)
  }

  /** Like `find`, but refuses the request with 401 if the token isn't valid. */
  requireSession(token: string | undefined): Session {
    const session = this.find(token)
    if (!session) throw new HttpError(401, 'Your session is invalid or has expired.')
    return session
  }

  /** When the person's last session was opened, by a login or a refresh. They may have logged out since. */
  lastStartOf(person: Person) {
    return this.lastStarts.get(person)
  }

  /** The person whose session was opened last, of those who are logged in. */
  get lastPerson() {
    return this.all.at(-1)?.person
  }

  close(session: Session) {
    this.all = this.all.filter(each => each !== session)
  }
}
