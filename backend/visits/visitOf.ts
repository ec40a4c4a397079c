import { randomUUID } from 'node:crypto'
import { addDays } from '@zelto/utils/days'
import type { Person } from '../people'
import { perPerson } from '../perPerson'

/** The video visit of an applicant to a provider. */
interface Visit {
  /** The scheduling service uses this id for the visit, and for the person's invitation to it. */
  id: string
  startsAt: Date
  bookedAt: number
  isCanceled: boolean
}

const stateOf = perPerson((): { visit?: Visit } => ({}))

/** The video visit that a person has booked last, even if it was canceled. */
export const visitOf = (person: Person) => stateOf(person).visit

/** The times that people can choose from. */
export const freeTimes = () =>
  [
    [1, 10],
    [1, 14],
    [2, 9],
  ].map(([days, hour]) => addDays(new Date().setHours(hour!, 0, 0, 0), days!))

export const bookVisit = (person: Person, startsAt: Date) => {
  const visit = { id: randomUUID(), startsAt, bookedAt: Date.now(), isCanceled: false }
  stateOf(person).visit = visit
  return visit
}

export const cancelVisit = (person: Person) => {
  const { visit } = stateOf(person)
  if (visit) visit.isCanceled = true
}
