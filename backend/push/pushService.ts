import type { PushTestRequest } from '@zelto/wire/pushTest'
import { emailOf } from '../people'
import type { Feature } from '../server/Feature'
import { HttpError } from '../server/HttpError'

/** Simulates the service that sends push notifications. It can't reach phones, so notifications are listed with the mails. */
export const pushService: Feature = {
  addRoutes: (app, { people, mails }) => {
    app.post('/v1/push_notification/push_notifications', async (request, reply) => {
      const { message, user_id } = (request.body ?? {}) as Partial<PushTestRequest>
      const person = people.find(({ userId }) => userId && userId === user_id)
      if (!person || !message) throw new HttpError(422, 'A person and a message are needed.')
      const { title, body, data } = message
      mails.send({ to: emailOf(person), text: `${title}: ${body}`, link: data.path })
      return reply.code(204).send()
    })
  },
}
