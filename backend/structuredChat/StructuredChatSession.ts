import { randomUUID } from 'node:crypto'
import type {
  SendActivityRequest,
  StructuredChatActivity,
  StructuredChatCard,
  StructuredChatConversation,
} from '@zelto/wire/structuredChat'
import { formatTime } from '../chat/formatTime'
import type { Flow, Step } from './flows'

/** A person's conversation with the bot. It follows a `Flow`, whose steps say what the bot writes, and what follows a reply. */
export class StructuredChatSession {
  readonly id = randomUUID()
  /** The messages, the oldest first. */
  readonly activities: StructuredChatActivity[] = []
  /** The bot's messages that only the second load returns, as if the bot had taken some time to write them. */
  private delayed: StructuredChatActivity[] = []
  private step!: Step

  constructor(
    private flow: Flow,
    readonly startedAt = Date.now(),
  ) {
    this.enter('start')
  }

  /** The texts of the quick replies. */
  get replies() {
    return Object.keys(this.step.replies ?? {})
  }

  /** Adds a person's answer and what the bot replies. If no step follows the answer, the bot repeats its question. */
  answer({ text, value }: Pick<SendActivityRequest, 'text' | 'value'>) {
    this.addDelayed()
    this.activities.push(this.makeActivity('user', { text, value }))
    const step = text === undefined ? (value?.step ?? this.step.next) : this.step.replies?.[text]
    this.enter(String(step))
  }

  /** Returns the conversation so far. The delayed messages of the bot only come with the next load. */
  load(): StructuredChatConversation {
    const activities = this.activities.toReversed()
    this.addDelayed()
    return {
      user_flow: { user_flow_id: this.id, started_on: formatTime(this.startedAt) },
      flow_history: [{ flow_name: this.flow.name }],
      activities: { activities },
    }
  }

  /** Goes to the step with this name. If there is none, the current step is repeated. */
  private enter(name: string) {
    this.step = this.flow.steps[name] ?? this.step
    const { says, saysLater = [] } = this.step
    const toActivity = (said: string | StructuredChatCard) =>
      this.makeActivity(
        'bot',
        typeof said === 'string' ? { text: said } : { attachments: [{ content: said }] },
      )
    // "imBack" is the bot framework's type for a reply that is sent as if the person had typed it.
    const actions = this.replies.map(title => ({ type: 'imBack', title }))
    const replies = actions.length ? [this.makeActivity('bot', { suggestedActions: { actions } })] : []
    this.activities.push(...says.map(toActivity))
    if (saysLater.length) this.delayed = [...saysLater.map(toActivity), ...replies]
    else this.activities.push(...replies)
  }

  private addDelayed() {
    this.activities.push(...this.delayed)
    this.delayed = []
  }

  private makeActivity(
    role: 'bot' | 'user',
    content: Partial<StructuredChatActivity>,
  ): StructuredChatActivity {
    return {
      id: randomUUID(),
      type: 'message',
      from: { id: role === 'bot' ? 'zelto-bot' : 'default-user', role },
      conversation: { id: this.id },
      ...content,
    }
  }
}
