import type { ErrorBody } from '@zelto/wire/errors'
import { websiteFeatures } from '../features'
import { languageOf, pickLanguage } from '../language'
import type { Calls } from './calls'
import { makeContext } from './context'
import { runGraphQL } from './graphql'
import { servePictures } from './pictures'
import { makeServer } from './server'
import { siteOf } from './siteOf'

/** The simulated website: the API for patients and staff, and the pages that the app shows in web views. */
export const makeWebsite = (calls: Calls, context = makeContext()) => {
  const app = makeServer(calls, (message): ErrorBody => ({ message }))

  // Sample data can contain texts in both languages. The response gets those that the person reads.
  app.addHook('onSend', async (request, _reply, body) => {
    if (typeof body !== 'string') return body
    const person = context.sessions.find(request.headers.authorization)?.person
    return pickLanguage(person ? languageOf(person) : 'en', body)
  })

  for (const feature of websiteFeatures) feature.addRoutes?.(app, context)
  servePictures(app)
  app.get('/_dev/mails', async () => context.mails.sent)

  const staffResolvers = websiteFeatures.map(feature => feature.createStaffResolvers?.(context))
  app.post('/graphql', async request => {
    // The pages for staff send a cookie instead of a token.
    const isFromStaff = !request.headers.authorization && !!context.staffSessions.find(request)
    if (isFromStaff) return runGraphQL(staffResolvers, request.body)

    const personRequest = { person: context.requirePerson(request), site: siteOf(request), context }
    const resolvers = websiteFeatures.map(feature => feature.createResolvers?.(personRequest))
    return runGraphQL(resolvers, request.body)
  })
  return app
}
