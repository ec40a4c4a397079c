import type { PushTestRequest } from '@zelto/wire/pushTest'
import { emailOf } from '../people'
import { Refusal } from '../server/refusal'
import type { Subject } from '../server/Subject'

/** Phones are out of its reach, so a notification is listed with the mails. */
export const pushService: Subject = {
  start: (app, { people, mails }) => {
    app.post('/v1/push_notification/push_notifications', async (request, reply) => {
      const { message, user_id } = (request.body ?? {}) as Partial<PushTestRequest>
      const person = people.find(({ userId }) => userId && userId === user_id)
      if (!person || !message) throw new Refusal(422, 'A person and a message are needed.')
      const { title, body, data } = message
      mails.deliver({ to: emailOf(person), text: `${title}: ${body}`, link: data.path })
      return reply.code(204).send()
    })
  },
}
