import { randomBytes } from 'node:crypto'
import type { Person } from '../people'
import { Refusal } from './refusal'

const LIFETIME_S = 3600

interface Session {
  person: Person
  token: string
  refreshToken: string
  /** In whole seconds since the epoch. */
  expiration: number
}

const makeToken = () => randomBytes(24).toString('hex')

export class Sessions {
  private all: Session[] = []
  private latest = new Map<Person, Date>()

  open(person: Person): Session {
    const session = {
      person,
      token: makeToken(),
      refreshToken: makeToken(),
      expiration: Math.floor(Date.now() / 1000) + LIFETIME_S,
    }
    this.all.push(session)
    this.latest.set(person, new Date())
    return session
  }

  /** A refresh token works only once. Its use also ends the access token that came with it. */
  refresh(refreshToken: unknown): Session {
    const session = this.all.find(each => each.refreshToken === refreshToken)
    if (!session) throw new Refusal(401, 'Your session has ended. Please log in again.')
    this.close(session)
    return this.open(session.person)
  }

  find(token: string | undefined) {
    return this.all.find(each => each.token === token && each.expiration > Date.now() / 1000)
  }

  /** The session of the bare token in "Authorization". */
  of(token: string | undefined): Session {
    const session = this.find(token)
    if (!session) throw new Refusal(401, 'Your session is invalid or has expired.')
    return session
  }

  /** When the person last logged in. They may have logged out since. */
  latestLogin(person: Person) {
    return this.latest.get(person)
  }

  get latestPerson() {
    return this.all.at(-1)?.person
  }

  close(session: Session) {
    this.all = this.all.filter(each => each !== session)
  }
}
