import { type StructuredChatConversation } from '@zelto/wire/structuredChat'

/** Counts the activities at the start of a conversation's list that are newer than all that the chat shows of it. */
export const countNewActivities = (
  conversation: StructuredChatConversation,
  shownConversation: StructuredChatConversation,
) => {
  const { activities } = conversation.activities
  const isSameConversation = conversation.user_flow.user_flow_id === shownConversation.user_flow.user_flow_id
  if (!isSameConversation) return activities.length

  const shownIds = shownConversation.activities.activities.map(({ id }) => id)
  const newestShownIndex = activities.findIndex(({ id }) => shownIds.includes(id))
  return newestShownIndex < 0 ? activities.length : newestShownIndex
}
