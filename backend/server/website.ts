import type { ErrorBody } from '@zelto/wire/errors'
import { languageOf, readIn } from '../language'
import { websiteSubjects } from '../subjects'
import type { Calls } from './calls'
import { makeContext } from './context'
import { answerGraphQL } from './graphql'
import { servePictures } from './pictures'
import { makeServer } from './server'
import { siteOf } from './siteOf'

export const makeWebsite = (calls: Calls, context = makeContext()) => {
  const app = makeServer(calls, (message): ErrorBody => ({ message }))
  // Sample data may have texts in both languages.
  app.addHook('onSend', async (request, _reply, body) => {
    if (typeof body !== 'string') return body
    const person = context.sessions.find(request.headers.authorization)?.person
    return readIn(person ? languageOf(person) : 'en', body)
  })
  const roots = websiteSubjects.map(subject => subject.start(app, context))
  const forStaff = Object.assign({}, ...websiteSubjects.map(subject => subject.startForStaff?.(context)))

  app.post('/graphql', async request => {
    // Pages of staff send a cookie in place of a token.
    if (!request.headers.authorization && context.staff.find(request))
      return answerGraphQL(forStaff, request.body)
    const person = context.callerOf(request)
    return answerGraphQL(
      Object.assign({}, ...roots.map(root => root?.(person, siteOf(request)))),
      request.body,
    )
  })
  servePictures(app)
  app.get('/_dev/mails', async () => context.mails.sent)
  return app
}
