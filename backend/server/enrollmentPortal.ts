import type { EnrollmentErrorBody } from '@zelto/wire/errors'
import { portalFeatures } from '../features'
import type { Calls } from './calls'
import { makeContext } from './context'
import { makeServer } from './server'

/** The simulated enrollment portal, where people apply for the programme. */
export const makeEnrollmentPortal = (calls: Calls, context = makeContext()) => {
  const app = makeServer(calls, (message): EnrollmentErrorBody => ({ error: { message } }))
  for (const feature of portalFeatures) feature.addRoutes?.(app, context)
  return app
}
