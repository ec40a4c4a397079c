import type { Feature } from '../server/Feature'
import { HttpError } from '../server/HttpError'

export interface Ticket {
  name?: string
  email?: string
  subject: string
  body: string
  attachments: { name: string; type: string; size: number }[]
}

/** Receives the support requests from the app and from the help centre's form. `GET /_dev/tickets` lists them. */
export const tickets: Feature = {
  addRoutes: app => {
    const received: Ticket[] = []
    app.post('/requests', async (request, reply) => {
      if (!(request.body instanceof FormData)) throw new HttpError(400, 'A ticket is a form')
      const { attachments: _, ...texts } = Object.fromEntries(request.body) as Record<string, string>
      if (!texts.subject || !texts.body) throw new HttpError(422, 'A ticket needs a subject and a text')
      const files = request.body.getAll('attachments') as File[]
      const attachments = files.map(({ name, type, size }) => ({ name, type, size }))
      received.push({ ...texts, subject: texts.subject, body: texts.body, attachments })
      return reply.code(201).send({ id: received.length })
    })
    app.get('/_dev/tickets', async () => received)
  },
}
