import { uniqueBy } from '@zelto/utils/collections'
import { readEach } from '@zelto/utils/readEach'
import {
  type StructuredChatActivity,
  type StructuredChatConversation,
  type StructuredChatElement,
} from '@zelto/wire/structuredChat'

type Attachment = NonNullable<StructuredChatActivity['attachments']>[number]

const readElement = (element: StructuredChatElement): StructuredChatElement => ({
  ...element,
  items: readEach(element.items ?? [], readElement),
  columns: readEach(element.columns ?? [], readElement),
})

const readAttachment = ({ content }: Attachment): Attachment | undefined =>
  content && { content: { ...content, body: readEach(content.body ?? [], readElement) } }

const readActivity = (activity: StructuredChatActivity, conversationId: string): StructuredChatActivity => ({
  ...activity,
  // Without a sender it counts as a message of the bot, since its advice may be urgent.
  from: activity.from ?? { id: '', role: 'bot' },
  conversation: activity.conversation ?? { id: conversationId },
  attachments: readEach(activity.attachments ?? [], readAttachment),
  suggestedActions: { actions: activity.suggestedActions?.actions ?? [] },
})

/**
 * Fills in the fields that the server may have left out of a conversation. The screen relies on them, so a single incomplete
 * conversation would otherwise keep all of them from being shown. Returns null for one that can't be identified.
 */
export const readConversation = (
  conversation: StructuredChatConversation,
): StructuredChatConversation | null => {
  if (!conversation.user_flow) return null
  const { user_flow_id } = conversation.user_flow
  // The server may list an activity twice. It may also send null in place of one, which `readEach` leaves out.
  const activities = uniqueBy(conversation.activities?.activities ?? [], activity => activity?.id ?? activity)
  return {
    ...conversation,
    flow_history: conversation.flow_history ?? [],
    activities: { activities: readEach(activities, activity => readActivity(activity, user_flow_id)) },
  }
}
