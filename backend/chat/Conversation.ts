import type { ServerChatMessage } from '@zelto/wire/chat'
import type { Say, Text } from '../language'
import { quote, SECOND_LINES } from './answers'

export interface Message {
  id: number
  /** In milliseconds. No two messages have the same time. */
  sentAt: number
  from: 'person' | 'coach' | 'assistant'
  content: string
  /** Paths on this server. */
  pictures?: string[]
  /** Written before another coach has taken over. */
  isFromPermanentCoach?: boolean
  assistantData?: ServerChatMessage['assistant_response_data']
}

type NewMessage = Omit<Message, 'id' | 'sentAt'>

/** Messages that were written one after another. */
export interface Talk {
  start: Date
  messages: NewMessage[]
  isUnread?: boolean
}

const BETWEEN_MESSAGES_MS = 3 * 60_000
const LATER_MS = 20_000

/** The messages between a person and a coach or an enrollment advisor. */
export class Conversation {
  /** The person has read what is older. */
  readUntil: number | null = null
  private sent: Message[] = []
  private nextAnswer?: { content: string; sentAt: number }
  private said = new Set<Text>()

  constructor(
    readonly say: Say,
    talks: Talk[],
  ) {
    for (const { start, messages, isUnread } of talks) {
      for (const [index, message] of messages.entries())
        this.add(message, start.getTime() + index * BETWEEN_MESSAGES_MS)
      if (!isUnread) this.markRead()
    }
  }

  /** The oldest first. */
  get messages(): readonly Message[] {
    const { nextAnswer } = this
    if (nextAnswer && nextAnswer.sentAt <= Date.now()) {
      this.nextAnswer = undefined
      this.add({ from: 'coach', content: nextAnswer.content }, nextAnswer.sentAt)
    }
    return this.sent
  }

  add(message: NewMessage, time = Date.now()): Message {
    const { id, sentAt } = this.messages.at(-1) ?? { id: 0, sentAt: 0 }
    const added = { ...message, id: id + 1, sentAt: Math.max(time, sentAt + 1) }
    this.sent.push(added)
    return added
  }

  /** Has the coach write the first of these texts that they haven't written yet. Once all are used, they start over. */
  answer(texts: Text[], written = '') {
    return this.add({ from: 'coach', content: this.pick(texts, written) })
  }

  /** Has the coach write in a while. If the person writes before that, the coach waits again. */
  answerLater(texts = SECOND_LINES, written = '') {
    this.nextAnswer = { content: this.pick(texts, written), sentAt: Date.now() + LATER_MS }
  }

  markRead() {
    this.readUntil = (this.messages.at(-1)?.sentAt ?? 0) + 1
  }

  isUnread({ from, sentAt }: Message) {
    return from !== 'person' && sentAt >= (this.readUntil ?? 0)
  }

  private pick(texts: Text[], written: string) {
    if (texts.every(text => this.said.has(text))) for (const text of texts) this.said.delete(text)
    const text = texts.find(each => !this.said.has(each))!
    this.said.add(text)
    return this.say(...text).replace('{text}', () => quote(written))
  }
}
