import type {
  AssistantSearchAnswer,
  ChatCursor,
  ChatPageAnswer,
  DialogAnswer,
  SendChatAnswer,
  SendChatRequest,
  ServerAssistantDialog,
} from '@zelto/wire/chat'
import type { FastifyRequest } from 'fastify'
import { PatientChat } from '../chat/PatientChat'
import { ownProfile, type Person } from '../people'
import { personData } from '../personData'
import { keepPicture } from '../pictures'
import { Refusal } from '../refusal'
import type { Subject } from '../Subject'

const chatOf = personData(person => new PatientChat(person))

/** Makes a chat as long as one may get, for measurements. All of it is on one page. */
export const addSampleMessages = (person: Person, count: number) => {
  const chat = chatOf(person)
  for (let number = 1; number <= count; number++)
    chat.conversation.add({ from: number % 2 ? 'person' : 'coach', content: `Message ${number}` }, 0)
  chat.pageSize = Infinity
}

const siteOf = (request: FastifyRequest) => `http://${request.host}`

/** The part of a form. A picture is a Blob. */
const partOf = ({ body }: FastifyRequest, name: string) => (body instanceof FormData ? body.get(name) : null)

const readDialog = (request: FastifyRequest) => {
  try {
    return JSON.parse(String(partOf(request, 'dialog_data'))) as ServerAssistantDialog
  } catch {
    throw new Refusal(400, 'The dialog is not JSON')
  }
}

export const chat: Subject = {
  start: (app, { callerOf }) => {
    app.get<{ Querystring: { before?: string; after?: string } }>(
      '/api/v1/chat',
      async (request): Promise<ChatPageAnswer> => {
        const chat = chatOf(callerOf(request))
        const { before, after } = request.query
        const { messages } = chat.conversation
        const start = messages.filter(({ id }) => id <= Number(after)).length
        const end = before ? messages.filter(({ id }) => id < Number(before)).length : messages.length
        return after
          ? chat.page(siteOf(request), start, start + chat.pageSize)
          : chat.page(siteOf(request), end - chat.pageSize, end)
      },
    )

    app.get<{ Params: { id: string }; Querystring: { num_adjacent_messages?: string } }>(
      '/api/v1/chat/:id',
      async (request): Promise<ChatPageAnswer> => {
        const chat = chatOf(callerOf(request))
        const index = chat.conversation.messages.findIndex(({ id }) => id === Number(request.params.id))
        if (index < 0) throw new Refusal(404, 'There is no such message.')
        const around = Number(request.query.num_adjacent_messages ?? 0)
        return chat.page(siteOf(request), index - around, index + around + 1)
      },
    )

    app.post('/api/v1/chat', async (request): Promise<SendChatAnswer> => {
      const chat = chatOf(callerOf(request))
      const photo = partOf(request, 'photo')
      const { message, client_token = partOf(request, 'client_token') } = (request.body ??
        {}) as Partial<SendChatRequest>
      if (typeof client_token !== 'string') throw new Refusal(422, 'A token is missing.')
      if (photo instanceof Blob)
        return { message: chat.send(client_token, () => ({ content: '', pictures: [keepPicture(photo)] })) }
      if (typeof message !== 'string' || !message) throw new Refusal(422, 'A message is missing.')
      return { message: chat.send(client_token, () => ({ content: message })) }
    })

    app.get('/api/v1/chat_message_cursor', async (request): Promise<ChatCursor> => {
      const { readUntil } = chatOf(callerOf(request)).conversation
      return { cursor: readUntil === null ? null : new Date(readUntil).toISOString().replace('Z', '') }
    })
    app.post('/api/v1/chat_message_cursor', async (request, reply) => {
      const { cursor } = (request.body ?? {}) as Partial<ChatCursor>
      const time = Date.parse(cursor ?? '')
      if (Number.isNaN(time)) throw new Refusal(422, 'A time is missing.')
      chatOf(callerOf(request)).conversation.readUntil = time
      return reply.code(204).send()
    })

    app.post('/api/v1/chat/assistant', async (request): Promise<AssistantSearchAnswer> => {
      const { message_id } = (request.body ?? {}) as { message_id?: unknown }
      const assistant_data = await chatOf(callerOf(request)).search(message_id, siteOf(request))
      return { message: { assistant_data } }
    })

    app.post('/api/v1/chat/assistant/conversation/dialog', async (request): Promise<DialogAnswer> => {
      const person = callerOf(request)
      ownProfile(person, String(partOf(request, 'zelto_id')))
      return chatOf(person).answerDialog(readDialog(request), name => {
        const picture = partOf(request, name)
        if (!(picture instanceof Blob)) throw new Refusal(422, 'A picture is missing.')
        return keepPicture(picture)
      })
    })
  },
}
