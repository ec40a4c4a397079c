import { randomUUID } from 'node:crypto'
import type {
  SendActivityRequest,
  StructuredChatActivity,
  StructuredChatCard,
  StructuredChatConversation,
} from '@zelto/wire/structuredChat'
import { formatTime } from '../chat/formatTime'
import type { Flow, Step } from './flows'

/** A person's way through a flow. */
export class StructuredChatSession {
  readonly id = randomUUID()
  /** The oldest first. */
  readonly activities: StructuredChatActivity[] = []
  private later: StructuredChatActivity[] = []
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

  /** An answer that leads nowhere has the bot ask again. */
  answer({ text, value }: Pick<SendActivityRequest, 'text' | 'value'>) {
    this.release()
    this.activities.push(this.makeActivity('user', { text, value }))
    const step = text === undefined ? (value?.step ?? this.step.next) : this.step.replies?.[text]
    this.enter(String(step))
  }

  load(): StructuredChatConversation {
    const activities = this.activities.toReversed()
    this.release()
    return {
      user_flow: { user_flow_id: this.id, started_on: formatTime(this.startedAt) },
      flow_history: [{ flow_name: this.flow.name }],
      activities: { activities },
    }
  }

  private enter(name: string) {
    this.step = this.flow.steps[name] ?? this.step
    const { says, saysLater = [] } = this.step
    const speak = (said: string | StructuredChatCard) =>
      this.makeActivity(
        'bot',
        typeof said === 'string' ? { text: said } : { attachments: [{ content: said }] },
      )
    const actions = this.replies.map(title => ({ type: 'imBack', title }))
    const replies = actions.length ? [this.makeActivity('bot', { suggestedActions: { actions } })] : []
    this.activities.push(...says.map(speak))
    if (saysLater.length) this.later = [...saysLater.map(speak), ...replies]
    else this.activities.push(...replies)
  }

  private release() {
    this.activities.push(...this.later)
    this.later = []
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
