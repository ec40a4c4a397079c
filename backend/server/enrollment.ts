import type { EnrollmentErrorBody } from '@zelto/wire/errors'
import { enrollmentSubjects } from '../subjects'
import type { Calls } from './calls'
import { makeContext } from './context'
import { makeServer } from './server'

/** The enrollment portal. */
export const makeEnrollment = (calls: Calls, context = makeContext()) => {
  const app = makeServer(calls, (message): EnrollmentErrorBody => ({ error: { message } }))
  for (const subject of enrollmentSubjects) subject.start(app, context)
  return app
}
