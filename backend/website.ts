/*
 * Builds the website's server. Each subject is started with the app and the shared people and
 * sessions, and may give back a function that makes its GraphQL root for a caller.
 */
import type { ErrorBody } from '@zelto/wire/errors'
import type { Calls } from './calls'
import { answerGraphQL } from './graphql'
import { makePeople } from './people'
import { subjects } from './routes'
import { makeServer } from './server'
import { Sessions } from './sessions'
import type { BackendContext } from './Subject'

export const makeWebsite = (calls: Calls, language?: string) => {
  const app = makeServer(calls, (message): ErrorBody => ({ message }))
  const sessions = new Sessions()
  const callerOf: BackendContext['callerOf'] = request => sessions.of(request.headers.authorization).person
  const context = { people: makePeople(language), sessions, callerOf }
  const roots = subjects.map(subject => subject.start(app, context))

  app.post('/graphql', async request => {
    const person = callerOf(request)
    // The roots are made anew for each request, since they depend on the caller. If two subjects
    // have the same field, the later one wins.
    return answerGraphQL(Object.assign({}, ...roots.map(root => root?.(person))), request.body)
  })
  return app
}
