import { type StructuredChatActivity, type StructuredChatConversation } from '@zelto/wire/structuredChat'
import { type Choice } from './cards/StructuredChatRowContext'
import { contentOf } from './contentOf'

/** By the ids of activities. */
export type Choices = Partial<Record<string, Choice>>

/** The heading of a session, or one of its steps. */
export interface SessionRow {
  key: string
  session: StructuredChatConversation
  activity?: StructuredChatActivity
  choice?: Choice
}

/** Nothing can be chosen any more. */
const CLOSED: Choice = { selectedIndex: -1 }

const isFromPerson = (activity?: StructuredChatActivity) => activity?.from.role === 'user'
const hasContent = (activity: StructuredChatActivity) => {
  const { cards, replies, text } = contentOf(activity)
  return !!(cards || replies || text)
}

/** Whether the next step is the answer to this one. Only the answer to quick replies has a text. */
const isAnswered = (activity: StructuredChatActivity, next?: StructuredChatActivity) => {
  const { cards, replies } = contentOf(activity)
  return isFromPerson(next) && (cards ? !next?.text : !!replies?.some(({ title }) => title === next?.text))
}

/**
 * The steps of a session that show, the oldest first. What had been answered before the list was opened can't be
 * answered again, and past sessions can only be read: what the bot says there to a new answer wouldn't show.
 */
const stepsOf = ({ activities }: StructuredChatConversation, isCurrent: boolean, choices: Choices) => {
  const steps = activities.activities.filter(step => isFromPerson(step) || hasContent(step)).reverse()
  return steps.flatMap((activity, index) => {
    const before = steps[index - 1]
    // A reply that was chosen here stands there as what the person has said.
    const isRepeated = before && choices[before.id] && isAnswered(before, activity)
    if (isRepeated || !hasContent(activity)) return []
    const isOpen = isCurrent && !isAnswered(activity, steps[index + 1])
    const choice = choices[activity.id] ?? (isOpen ? undefined : CLOSED)
    return choice === CLOSED && contentOf(activity).replies ? [] : [{ activity, choice }]
  })
}

/** Everything that the list shows, from the oldest session's heading to the latest step. */
export const sessionRows = (conversations: StructuredChatConversation[], choices: Choices): SessionRow[] =>
  conversations
    .map((session, index) => {
      const key = session.user_flow.user_flow_id
      const steps = stepsOf(session, index === 0, choices)
      return [
        { key, session },
        ...steps.map(step => ({ ...step, key: `${key} ${step.activity.id}`, session })),
      ]
    })
    .reverse()
    .flat()
