import type { EnrollmentErrorBody } from '@zelto/wire/errors'
import type { Calls } from './calls'
import { makeServer } from './server'

/** The enrollment portal. It has no calls of its own yet. */
export const makeEnrollment = (calls: Calls) =>
  makeServer(calls, (message): EnrollmentErrorBody => ({ error: { message } }))
