import type { Person } from '../people'
import { readingsOf } from '../readings/storedReadings'

/** Both ends are local times of the patient, such as "2026-03-02 00:00:00". */
interface TimeRange {
  start: string
  end: string
}

/** The local time of a reading in the form of a `TimeRange`. The reading has it as "2026-03-02T08:30:00-07:00". */
const toLocalTime = (date: string) => date.slice(0, 'yyyy-MM-ddTHH:mm:ss'.length).replace('T', ' ')

/** Creates the GraphQL resolver that returns a patient's values of one field, such as "weight", within a time range. */
export const createObservationsResolver =
  (person: Person, field: 'weight' | 'glucose' | 'ketones') =>
  ({ start, end }: TimeRange) =>
    readingsOf(person)
      .filter(({ body }) => body[field] !== undefined)
      .filter(({ body }) => toLocalTime(body.date) >= start && toLocalTime(body.date) <= end)
      .map(({ body }) => ({ effective: body.date, value: { value: Number(body[field]) } }))
