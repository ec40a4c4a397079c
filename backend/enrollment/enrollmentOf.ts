import type { Person } from '../people'
import { Refusal } from '../server/refusal'

export const enrollmentOf = ({ enrollment }: Person) => {
  if (!enrollment) throw new Refusal(404, 'This person has not applied.')
  return enrollment
}
