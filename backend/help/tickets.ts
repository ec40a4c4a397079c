import type { SupportRequest, UploadAnswer } from '@zelto/wire/supportRequest'
import type { Feature } from '../server/Feature'
import { HttpError } from '../server/HttpError'

export interface Ticket {
  name?: string
  email?: string
  subject: string
  body: string
  attachments: Upload[]
}

interface Upload {
  name: string
  type: string
  size: number
}

/** Receives the support requests from the app and from the help centre's form. `GET /_dev/tickets` lists them. */
export const tickets: Feature = {
  addRoutes: app => {
    const received: Ticket[] = []
    const addTicket = (ticket: Ticket) => {
      if (!ticket.subject || !ticket.body) throw new HttpError(422, 'A ticket needs a subject and a text')
      received.push(ticket)
    }

    // The help centre's form.
    app.post('/requests', async (request, reply) => {
      if (!(request.body instanceof FormData)) throw new HttpError(400, 'The form is missing')
      const { email, subject = '', body = '' } = Object.fromEntries(request.body) as Record<string, string>
      addTicket({ email, subject, body, attachments: [] })
      return reply.code(201).send({ id: received.length })
    })

    // What the app calls.
    const uploads = new Map<string, Upload>()
    app.addContentTypeParser(
      'image/jpeg',
      { parseAs: 'buffer' },
      async (_request: unknown, body: Buffer) => body,
    )
    app.post<{ Querystring: { filename?: string } }>('/api/v2/uploads', async (request, reply) => {
      const { body, query, headers } = request
      if (!(body instanceof Buffer) || !body.length || !query.filename)
        throw new HttpError(422, 'An upload needs a name and a content')
      const token = `upload-${uploads.size + 1}`
      uploads.set(token, { name: query.filename, type: headers['content-type']!, size: body.length })
      return reply.code(201).send({ upload: { token } } satisfies UploadAnswer)
    })
    app.post('/api/v2/requests', async (request, reply) => {
      // The real service may take a call with cookies for one of its own pages, and refuse it without their token.
      if (request.headers.cookie) throw new HttpError(403, 'A request has no cookies')
      const { requester, subject, comment } = (request.body as SupportRequest).request
      if (!requester.name || !requester.email)
        throw new HttpError(422, 'A request needs a name and an address')
      const attachments = comment.uploads.map(token => {
        const upload = uploads.get(token)
        if (!upload) throw new HttpError(422, 'There is no such upload')
        return upload
      })
      addTicket({ ...requester, subject, body: comment.body, attachments })
      return reply.code(201).send({ request: { id: received.length } })
    })
    app.get('/_dev/tickets', async () => received)
  },
}
