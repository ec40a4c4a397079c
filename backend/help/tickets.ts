import { Refusal } from '../server/refusal'
import type { Subject } from '../server/Subject'

export interface Ticket {
  name?: string
  email: string
  subject: string
  body: string
  attachments: { name: string; type: string; size: number }[]
}

/** Takes the tickets of the app and of the help centre's form. `GET /_dev/tickets` lists them. */
export const tickets: Subject = {
  start: app => {
    const filed: Ticket[] = []
    app.post('/requests', async (request, reply) => {
      if (!(request.body instanceof FormData)) throw new Refusal(400, 'A ticket is a form')
      const { attachments: _, ...texts } = Object.fromEntries(request.body) as Record<string, string>
      if (!texts.subject || !texts.body) throw new Refusal(422, 'A ticket needs a subject and a text')
      const files = request.body.getAll('attachments') as File[]
      const attachments = files.map(({ name, type, size }) => ({ name, type, size }))
      filed.push({ ...texts, attachments } as Ticket)
      return reply.code(201).send({ id: filed.length })
    })
    app.get('/_dev/tickets', async () => filed)
  },
}
