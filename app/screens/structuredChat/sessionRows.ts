import { type StructuredChatActivity, type StructuredChatConversation } from '@zelto/wire/structuredChat'
import { type Choice } from './cards/StructuredChatRowContext'

/** By the ids of activities. */
export type Choices = Partial<Record<string, Choice>>

/** The heading of a session, or one of its steps. */
export interface SessionRow {
  key: string
  session: StructuredChatConversation
  activity?: StructuredChatActivity
}

const hasContent = ({ text, attachments, suggestedActions }: StructuredChatActivity) =>
  !!(text || attachments || suggestedActions)

/** The chosen quick reply stands there as what the person has said, so the message that it has sent isn't shown. */
const repeatsReply = (
  { text, from }: StructuredChatActivity,
  before: StructuredChatActivity | undefined,
  choices: Choices,
) => {
  const choice = before && choices[before.id]
  return (
    from.role === 'user' && !!choice && before.suggestedActions?.actions[choice.selectedIndex]?.title === text
  )
}

/** Everything that the list shows, from the oldest session's heading to the latest step. */
export const sessionRows = (conversations: StructuredChatConversation[], choices: Choices): SessionRow[] =>
  [...conversations].reverse().flatMap(session => {
    const steps = session.activities.activities.filter(hasContent).reverse()
    const shown = steps.filter((step, index) => !repeatsReply(step, steps[index - 1], choices))
    const key = session.user_flow.user_flow_id
    return [{ key, session }, ...shown.map(activity => ({ key: `${key} ${activity.id}`, session, activity }))]
  })
