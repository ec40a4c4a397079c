import type { MarketingEvents } from '@zelto/wire/marketingEvents'
import { Refusal } from '../server/refusal'
import type { Subject } from '../server/Subject'

export const marketingEvents: Subject = {
  start: (app, { callerOf }) => {
    app.post<{ Params: { zeltoId: string }; Body: MarketingEvents }>(
      '/api/v1/users/:zeltoId/braze',
      async (request, reply) => {
        if (callerOf(request).zeltoId !== request.params.zeltoId)
          throw new Refusal(403, 'Not your own events.')
        return reply.code(204).send()
      },
    )
  },
}
