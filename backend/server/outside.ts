import { outsideSubjects } from '../subjects'
import type { Calls } from './calls'
import { makeContext } from './context'
import { servePictures } from './pictures'
import { makeServer } from './server'

/**
 * Plays everything outside the programme, such as the help centre. Nobody logs in here, and no token of a session may
 * ever arrive.
 */
export const makeOutside = (calls: Calls, context = makeContext()) => {
  const app = makeServer(calls, message => ({ message }))
  for (const subject of outsideSubjects) subject.start(app, context)
  servePictures(app)
  return app
}
