import type { EnrollmentErrorBody } from '@zelto/wire/errors'
import type { Calls } from './calls'
import { makeSide } from './side'

/** The enrollment portal. It has no calls of its own yet. */
export const makeEnrollment = (calls: Calls) =>
  makeSide(calls, (message): EnrollmentErrorBody => ({ error: { message } }))
