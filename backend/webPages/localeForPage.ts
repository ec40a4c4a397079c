import type { FastifyRequest } from 'fastify'
import { localeOfRequest, makeLocale, localeOfPerson } from '../content/Locale'
import type { BackendContext } from '../server/context'
import { siteOf } from '../server/siteOf'

/**
 * Returns the language of the person who opens a web page. On a phone, the app sends the person's token with the request. A
 * browser can't do that, so its pages are in the language of the person who has logged in last.
 */
export const localeForPage = (request: FastifyRequest, context: BackendContext) => {
  if (request.headers.authorization) return localeOfRequest(request, context)
  const site = siteOf(request)
  const reader = context.sessions.lastPerson
  return reader
    ? localeOfPerson(reader, site, context)
    : makeLocale('en', { site, outsideUrl: context.outsideUrl })
}
