import type { FastifyRequest } from 'fastify'
import { editionFor, editionIn, editionOf } from '../content/Edition'
import type { BackendContext } from '../server/context'
import { siteOf } from '../server/siteOf'

/**
 * The edition of whoever opens a page. Phones send the token with the request. A browser can't, and so its pages are for
 * the person who has logged in last.
 */
export const editionForPage = (request: FastifyRequest, context: BackendContext) => {
  if (request.headers.authorization) return editionFor(request, context)
  const site = siteOf(request)
  const reader = context.sessions.latestPerson
  return reader ? editionOf(reader, site, context) : editionIn('en', { site, outsideUrl: context.outsideUrl })
}
