import type { FastifyRequest } from 'fastify'
import { PACE, type Pace } from '../enrollment/enrollmentTeam'
import { makePeople, type Person } from '../people'
import { StaffSessions } from '../staff/StaffSessions'
import { Mails } from './mails'
import { Sessions } from './sessions'

/** What the website, all its subjects and the enrollment portal share. */
export interface BackendContext {
  people: Person[]
  sessions: Sessions
  staff: StaffSessions
  mails: Mails
  /** Where the services outside the programme answer. */
  outsideUrl: string
  enrollmentUrl: string
  /** How quickly the enrollment team works. */
  pace: Pace
  /** The person who sent the request. Without a valid token it is refused with 401. */
  callerOf: (request: FastifyRequest) => Person
}

/** `language` is what most sample people read. */
export const makeContext = (language?: string, pace = PACE): BackendContext => {
  const sessions = new Sessions()
  return {
    people: makePeople(language),
    sessions,
    staff: new StaffSessions(),
    mails: new Mails(),
    outsideUrl: '',
    enrollmentUrl: '',
    pace,
    callerOf: request => sessions.of(request.headers.authorization).person,
  }
}
