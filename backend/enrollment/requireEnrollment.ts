import type { Person } from '../people'
import { HttpError } from '../server/HttpError'

/** Returns a person's application, or refuses the request if the person hasn't applied in the app. */
export const requireEnrollment = ({ enrollment }: Person) => {
  if (!enrollment) throw new HttpError(404, 'This person has not applied.')
  return enrollment
}
