import type { MarketingEvents } from '@zelto/wire/marketingEvents'
import type { Feature } from '../server/Feature'
import { HttpError } from '../server/HttpError'

/** Accepts events for the marketing service, and ignores them. */
export const marketingEvents: Feature = {
  addRoutes: (app, { requirePerson }) => {
    app.post<{ Params: { zeltoId: string }; Body: MarketingEvents }>(
      '/api/v1/users/:zeltoId/braze',
      async (request, reply) => {
        if (requirePerson(request).zeltoId !== request.params.zeltoId)
          throw new HttpError(403, 'Not your own events.')
        return reply.code(204).send()
      },
    )
  },
}
