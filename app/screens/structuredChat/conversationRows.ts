import { type StructuredChatActivity, type StructuredChatConversation } from '@zelto/wire/structuredChat'
import { type Choice } from './cards/StructuredChatRowContext'
import { contentOf } from './contentOf'

/** What the person has chosen since the list was opened, by the ids of the activities that they have answered. */
export type Choices = Partial<Record<string, Choice>>

export type ConversationRow =
  | { kind: 'heading'; key: string; conversation: StructuredChatConversation }
  | { kind: 'activity'; key: string; activity: StructuredChatActivity; choice: Choice }

const isFromPerson = ({ from }: StructuredChatActivity) => from.role === 'user'

const isVisible = (activity: StructuredChatActivity) => {
  const content = contentOf(activity)
  return content.kind !== 'text' || !!content.text
}

/** Whether the person has answered an activity of the bot with the next one. */
const isAnsweredBy = (activity: StructuredChatActivity, next: StructuredChatActivity | undefined) => {
  if (!next || !isFromPerson(next)) return false
  const content = contentOf(activity)
  // The answer to a card has values and no text, the one to quick replies has the title of a reply as its text.
  if (content.kind === 'cards') return !next.text
  return content.kind === 'quickReplies' && content.quickReplies.some(({ title }) => title === next.text)
}

/** Returns the rows for the activities of one conversation, the oldest first. */
const activityRows = (
  conversation: StructuredChatConversation,
  isNewestConversation: boolean,
  choices: Choices,
) => {
  // The bot may send activities that show nothing. Without them, the answer to an activity is always the next one. The server
  // lists the newest first.
  const activities = conversation.activities.activities
    .filter(activity => isFromPerson(activity) || isVisible(activity))
    .reverse()

  return activities.flatMap((activity, index): ConversationRow[] => {
    if (!isVisible(activity)) return []

    // A quick reply that was just pressed stays in the list, and already looks like this message of the person.
    const previous = activities[index - 1]
    if (previous && choices[previous.id] !== undefined && isAnsweredBy(previous, activity)) return []

    // After an answer, the app only waits for a reply in the newest conversation. So the others can only be read.
    const canBeAnswered = isNewestConversation && !isAnsweredBy(activity, activities[index + 1])
    // A choice that was made just now counts first: the conversation may not have the answer yet.
    const choice = choices[activity.id] ?? (canBeAnswered ? 'open' : 'closed')
    if (choice === 'closed' && contentOf(activity).kind === 'quickReplies') return []

    const key = `${conversation.user_flow.user_flow_id} ${activity.id}`
    return [{ kind: 'activity', key, activity, choice }]
  })
}

/**
 * Returns all rows of the chat with the bot, from the heading of the oldest conversation to the newest activity.
 * `conversations` has the newest first, as the store does.
 *
 * What the person can still answer depends on the first of these conditions that applies:
 *
 * | the activity                       | quick replies        | cards                |
 * | ---------------------------------- | -------------------- | -------------------- |
 * | was answered since the list opened | show what was chosen | show what was chosen |
 * | was answered before                | are left out         | are disabled         |
 * | belongs to an earlier conversation | are left out         | are disabled         |
 * | none of these                      | can be pressed       | can be answered      |
 */
export const conversationRows = (
  conversations: StructuredChatConversation[],
  choices: Choices,
): ConversationRow[] =>
  conversations
    .map((conversation, index): ConversationRow[] => [
      { kind: 'heading', key: conversation.user_flow.user_flow_id, conversation },
      ...activityRows(conversation, index === 0, choices),
    ])
    .reverse()
    .flat()
