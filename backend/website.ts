import type { ErrorBody } from '@zelto/wire/errors'
import type { Calls } from './calls'
import { answerGraphQL } from './graphql'
import { makePeople } from './people'
import { subjects } from './routes'
import { Sessions } from './sessions'
import { makeSide } from './side'
import type { World } from './Subject'

export const makeWebsite = (calls: Calls, language?: string) => {
  const app = makeSide(calls, (message): ErrorBody => ({ message }))
  const sessions = new Sessions()
  const callerOf: World['callerOf'] = request => sessions.of(request.headers.authorization).person
  const world = { people: makePeople(language), sessions, callerOf }
  const roots = subjects.map(subject => subject.start(app, world))

  app.post('/graphql', async request => {
    const person = callerOf(request)
    return answerGraphQL(Object.assign({}, ...roots.map(root => root?.(person))), request.body)
  })
  return app
}
