/*
 * Registers the routes through which a patient reads, writes and answers in the chat with the care
 * team. The handlers get their chat from openChat, which finds the person behind the request and
 * prepares the functions that turn messages into the API's form. Reading routes convert message
 * ids into index ranges and leave the cutting to makeChatPage, while sending, searching and
 * answering dialogs go through PatientChat. Unusable input ends in an HttpError with a 4xx code.
 */
import type {
  AssistantSearchAnswer,
  ChatCursor,
  DialogAnswer,
  SendChatAnswer,
  SendChatRequest,
  ServerAssistantDialog,
} from '@zelto/wire/chat'
import type { FastifyRequest } from 'fastify'
import { localeOfRequest } from '../content/Locale'
import { requireProfile } from '../people'
import { perPerson } from '../perPerson'
import type { Feature } from '../server/Feature'
import { HttpError } from '../server/HttpError'
import { storePicture } from '../server/pictures'
import { siteOf } from '../server/siteOf'
import type { Message } from './Conversation'
import { dialogOf } from './dialogAnswer'
import { makeChatPage } from './makeChatPage'
import { isForAssistant, PatientChat } from './PatientChat'
import { toServerMessage } from './toServerMessage'

/** The chat of a patient with the care team. */
export const chatOf = perPerson(person => new PatientChat(person))

/** The number of messages in a page. */
const PAGE_SIZE = 15

/** Returns a field of a request's form. A picture is a Blob. */
const partOf = ({ body }: FastifyRequest, name: string) => (body instanceof FormData ? body.get(name) : null)

const readDialog = (request: FastifyRequest) => {
  try {
    return JSON.parse(String(partOf(request, 'dialog_data') ?? '')) as ServerAssistantDialog
  } catch {
    throw new HttpError(400, 'The dialog is not JSON')
  }
}

/** The API of a patient's chat. */
export const chat: Feature = {
  addRoutes: (app, context) => {
    /** Returns the chat of the person who has sent a request, with functions that convert its messages to the form of the API. */
    const openChat = (request: FastifyRequest) => {
      const person = context.requirePerson(request)
      // The site goes into the links to neighbouring pages and to toServerMessage, so both depend
      // on the request and are built anew for each one.
      const site = siteOf(request)
      const chat = chatOf(person)
      const { conversation } = chat
      const { messages } = conversation
      const toMessage = (message: Message) => toServerMessage(person, conversation, site, message)
      const toPage = (start: number, end: number) =>
        makeChatPage({ messages, start, end, toServerMessage: toMessage, url: `${site}/api/v1/chat` })
      return { person, chat, conversation, messages, toMessage, toPage }
    }

    app.get<{ Querystring: { before?: string; after?: string } }>('/api/v1/chat', async request => {
      const { messages, toPage } = openChat(request)
      const { before = Infinity, after } = request.query
      if (after) {
        // The count of messages up to the given id serves as the index of the first newer one,
        // which works only while ids ascend through the list. With ids 1 to 40 and `after=20`,
        // start is 20 and the page holds ids 21 to 35. If both parameters come, `after` wins.
        const start = messages.filter(({ id }) => id <= Number(after)).length
        return toPage(start, start + PAGE_SIZE)
      }
      // Without `before` the limit is Infinity, so end is the length of the list and the newest
      // messages are returned. With ids 1 to 40 and `before=21`, end is 20 and the page holds ids
      // 6 to 20. Near the beginning the start gets negative, which makeChatPage raises to 0.
      const end = messages.filter(({ id }) => id < Number(before)).length
      return toPage(end - PAGE_SIZE, end)
    })

    app.get<{ Params: { id: string }; Querystring: { num_adjacent_messages?: string } }>(
      '/api/v1/chat/:id',
      async request => {
        const { messages, toPage } = openChat(request)
        const index = messages.findIndex(({ id }) => id === Number(request.params.id))
        if (index < 0) throw new HttpError(404, 'There is no such message.')
        // Counts the neighbours on each side: index 10 with a count of 2 gives the range 8 to 13,
        // which is five messages. Without the parameter only the message itself is returned.
        const count = Number(request.query.num_adjacent_messages ?? 0)
        return toPage(index - count, index + count + 1)
      },
    )

    app.post('/api/v1/chat', async (request): Promise<SendChatAnswer> => {
      const { chat, toMessage } = openChat(request)
      const photo = partOf(request, 'photo')
      // The token of a JSON body is a plain property. A form has no such property, so the default
      // reads it from the form's fields.
      const { message: content, client_token = partOf(request, 'client_token') } = (request.body ??
        {}) as Partial<SendChatRequest>
      if (typeof client_token !== 'string') throw new HttpError(422, 'A token is missing.')
      if (!(photo instanceof Blob) && !content) throw new HttpError(422, 'A message is missing.')
      // The content is made in a callback, so a picture is stored only when `send` asks for it. A
      // photo takes precedence over text.
      const message = chat.send(client_token, () =>
        photo instanceof Blob
          ? { content: '', pictures: [storePicture(photo)] }
          : { content: String(content) },
      )
      return { message: { ...toMessage(message), is_assistant_eligible: isForAssistant(message) } }
    })

    app.get('/api/v1/chat_message_cursor', async (request): Promise<ChatCursor> => {
      const { readUntil } = openChat(request).conversation
      // The app gets this time without a zone, and reads it as UTC. It sends its own with "Z".
      return { cursor: readUntil === null ? null : new Date(readUntil).toISOString().replace('Z', '') }
    })
    app.post('/api/v1/chat_message_cursor', async (request, reply) => {
      const { cursor } = (request.body ?? {}) as Partial<ChatCursor>
      // Date.parse returns NaN for text that it can't read instead of throwing, so the check below
      // keeps NaN out of `readUntil`.
      const time = Date.parse(cursor ?? '')
      if (Number.isNaN(time)) throw new HttpError(422, 'A time is missing.')
      openChat(request).conversation.readUntil = time
      return reply.code(204).send()
    })

    app.post('/api/v1/chat/assistant', async (request): Promise<AssistantSearchAnswer> => {
      const { chat } = openChat(request)
      const { message_id } = (request.body ?? {}) as { message_id?: unknown }
      return { message: { assistant_data: await chat.search(message_id, localeOfRequest(request, context)) } }
    })

    app.post('/api/v1/chat/assistant/conversation/dialog', async (request): Promise<DialogAnswer> => {
      const { person, chat, toMessage } = openChat(request)
      requireProfile(person, String(partOf(request, 'zelto_id')))
      // The callback gets the name of a form field, and returns the path of the picture stored
      // from it.
      const messages = chat.answerDialog(readDialog(request), name => {
        const picture = partOf(request, name)
        if (!(picture instanceof Blob)) throw new HttpError(422, 'A picture is missing.')
        return storePicture(picture)
      })
      // The first message has to be the one with the dialog, because its dialog and id form the
      // second half of the answer.
      const [question] = messages
      return {
        messages: messages.map(toMessage),
        dialog: { dialog_data: { ...dialogOf(question!)!, message_id: question!.id } },
      }
    })
  },
}
