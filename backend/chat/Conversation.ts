import type { ServerChatMessage } from '@zelto/wire/chat'
import type { Say, BilingualText } from '../language'
import { SECOND_LINES } from './answers'
import { quote } from './quote'

export interface Message {
  id: number
  /** In milliseconds. No two messages have the same time. */
  sentAt: number
  from: 'person' | 'coach' | 'assistant'
  content: string
  /** The paths of photos on this server. */
  pictures?: string[]
  /** Whether this is from the permanent coach, although another coach has taken over since. */
  isFromPermanentCoach?: boolean
  assistantData?: ServerChatMessage['assistant_response_data']
}

type NewMessage = Omit<Message, 'id' | 'sentAt'>

/** Sample messages that were written shortly after each other. */
export interface Talk {
  start: Date
  messages: NewMessage[]
  isUnread?: boolean
}

/** The time between two messages of a `Talk`. */
const MESSAGE_INTERVAL_MS = 3 * 60_000
const LATER_ANSWER_DELAY_MS = 20_000

/** The messages between a person and a simulated coach, or the enrollment advisor of an applicant. */
export class Conversation {
  /** The person has read all messages that are older than this time. */
  readUntil: number | null = null
  private sent: Message[] = []
  /** An answer that the coach will send later. */
  private pendingAnswer?: { content: string; sentAt: number }
  private usedTexts = new Set<BilingualText>()

  constructor(
    readonly say: Say,
    talks: Talk[],
  ) {
    for (const { start, messages, isUnread } of talks) {
      for (const [index, message] of messages.entries())
        this.add(message, start.getTime() + index * MESSAGE_INTERVAL_MS)
      if (!isUnread) this.markRead()
    }
  }

  /** All messages, the oldest first. Nothing runs in the background, so an answer that is due by now is added here. */
  get messages(): readonly Message[] {
    this.sendPendingAnswerIfDue()
    return this.sent
  }

  add(message: NewMessage, time = Date.now()): Message {
    // An answer that is due by now has to come before the new message.
    this.sendPendingAnswerIfDue()
    const { id, sentAt } = this.sent.at(-1) ?? { id: 0, sentAt: 0 }
    const added = { ...message, id: id + 1, sentAt: Math.max(time, sentAt + 1) }
    this.sent.push(added)
    return added
  }

  /** Lets the coach answer with one of these texts. `question` is what the person has written. */
  answer(texts: BilingualText[], question = '') {
    return this.add({ from: 'coach', content: this.chooseText(texts, question) })
  }

  /** Lets the coach answer after a while. Replaces an earlier answer of this kind that hasn't been sent yet. */
  answerLater(texts = SECOND_LINES, question = '') {
    const content = this.chooseText(texts, question)
    this.pendingAnswer = { content, sentAt: Date.now() + LATER_ANSWER_DELAY_MS }
  }

  markRead() {
    this.readUntil = (this.messages.at(-1)?.sentAt ?? 0) + 1
  }

  isUnread({ from, sentAt }: Message) {
    return from !== 'person' && sentAt >= (this.readUntil ?? 0)
  }

  private sendPendingAnswerIfDue() {
    const { pendingAnswer } = this
    if (!pendingAnswer || pendingAnswer.sentAt > Date.now()) return
    this.pendingAnswer = undefined
    this.add({ from: 'coach', content: pendingAnswer.content }, pendingAnswer.sentAt)
  }

  /** Chooses the first text that wasn't used yet. When all have been used, they start again. */
  private chooseText(texts: BilingualText[], question: string) {
    if (texts.every(text => this.usedTexts.has(text))) for (const text of texts) this.usedTexts.delete(text)
    const text = texts.find(each => !this.usedTexts.has(each))!
    this.usedTexts.add(text)
    return this.say(...text).replace('{text}', () => quote(question))
  }
}
