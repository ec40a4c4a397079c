import { randomUUID } from 'node:crypto'
import { addDays } from '@zelto/utils/days'
import type { Person } from '../people'
import { personData } from '../personData'

/** The video visit of an applicant to a provider. */
interface Visit {
  /** That of the event, and of the person's invitation to it. */
  id: string
  startsAt: Date
  bookedAt: number
  isCanceled: boolean
}

const stateOf = personData((): { visit?: Visit } => ({}))

export const visitOf = (person: Person) => stateOf(person).visit

/** The times to choose from. */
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
