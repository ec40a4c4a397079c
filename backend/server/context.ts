import type { FastifyRequest } from 'fastify'
import { PACE, type Pace } from '../enrollment/enrollmentTeam'
import type { Person } from '../people'
import { makePeople } from '../samplePeople'
import { StaffSessions } from '../staff/StaffSessions'
import { Mails } from './mails'
import { Sessions } from './sessions'

/** The state that all simulated servers and their features share. */
export interface BackendContext {
  people: Person[]
  sessions: Sessions
  staffSessions: StaffSessions
  mails: Mails
  /** The address of the services outside the programme. Empty until they have started. */
  outsideUrl: string
  /** The address that recipes of other websites name. Empty if it is that of the services outside. */
  recipeSite: string
  /** The address of the enrollment portal. Empty until it has started. */
  enrollmentUrl: string
  /** How quickly the simulated enrollment team works. */
  pace: Pace
  /** Returns the patient or applicant who has sent the request. Refuses it with 401 if its token isn't valid. */
  requirePerson: (request: FastifyRequest) => Person
}

/** `language` is the preferred language of most sample accounts. */
export const makeContext = (language?: string, pace = PACE): BackendContext => {
  const sessions = new Sessions()
  return {
    people: makePeople(language),
    sessions,
    staffSessions: new StaffSessions(),
    mails: new Mails(),
    outsideUrl: '',
    recipeSite: '',
    enrollmentUrl: '',
    pace,
    requirePerson: request => sessions.requireSession(request.headers.authorization).person,
  }
}
