import { outsideFeatures } from '../features'
import type { Calls } from './calls'
import { makeContext } from './context'
import { servePictures } from './pictures'
import { makeServer } from './server'

/**
 * Simulates everything outside the programme, such as the help centre. Nobody logs in here, and the app must never send a
 * session's token to it.
 */
export const makeOutsideServices = (calls: Calls, context = makeContext()) => {
  const app = makeServer(calls, message => ({ message }))
  for (const feature of outsideFeatures) feature.addRoutes?.(app, context)
  servePictures(app)
  return app
}
