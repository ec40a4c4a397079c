import type { ChatPageResponse, ServerChatMessage } from '@zelto/wire/chat'
import type { Message } from './Conversation'

interface PageOptions {
  /** All messages of the chat, the oldest first. */
  messages: readonly Message[]
  /** The page has the messages from the index `start` up to `end`, without the one at `end`. */
  start: number
  end: number
  /** Converts a message to its form in the API. */
  toServerMessage: (message: Message) => ServerChatMessage
  /** The address of the chat, to which the links to other pages belong. */
  url: string
}

/** Creates a page of a chat. In the API the newest message comes first, so `next` leads to older messages, and `previous` to newer. */
export const makeChatPage = ({
  messages,
  start,
  end,
  toServerMessage,
  url,
}: PageOptions): ChatPageResponse => {
  const page = messages.slice(Math.max(start, 0), end)
  const oldest = page[0]
  const newest = page.at(-1)
  return {
    messages: page.map(toServerMessage).reverse(),
    next: oldest && oldest !== messages[0] ? `${url}?before=${oldest.id}` : null,
    previous: newest && newest !== messages.at(-1) ? `${url}?after=${newest.id}` : null,
  }
}
