import { uniqueBy } from '@zelto/utils/collections'
import { readEach } from '@zelto/utils/readEach'
import { type StructuredChatConversation, type StructuredChatElement } from '@zelto/wire/structuredChat'

const readElement = (element: StructuredChatElement): StructuredChatElement => ({
  ...element,
  items: readEach(element.items ?? [], readElement),
  columns: readEach(element.columns ?? [], readElement),
})

/**
 * Fills the gaps of a session, which would take away all sessions where they are drawn. Without `user_flow` it can't be
 * told from others, and is left out. A step that is listed twice stays once.
 */
export const readConversation = (session: StructuredChatConversation): StructuredChatConversation | null =>
  session.user_flow && {
    ...session,
    flow_history: session.flow_history ?? [],
    activities: {
      activities: readEach(
        uniqueBy(session.activities?.activities ?? [], step => step?.id ?? step),
        activity => ({
          ...activity,
          // Taken for the bot's, whose advice may be urgent.
          from: activity.from ?? { id: '', role: 'bot' },
          conversation: activity.conversation ?? { id: session.user_flow.user_flow_id },
          attachments: readEach(
            activity.attachments ?? [],
            ({ content }) =>
              content && { content: { ...content, body: readEach(content.body ?? [], readElement) } },
          ),
          suggestedActions: { actions: activity.suggestedActions?.actions ?? [] },
        }),
      ),
    },
  }
