import {
  type StructuredChatAction,
  type StructuredChatActivity,
  type StructuredChatCard,
} from '@zelto/wire/structuredChat'

interface Content {
  cards?: StructuredChatCard[]
  replies?: StructuredChatAction[]
  text?: string
}

/** What a step shows: its cards, or else its quick replies, or else its text, which may come with empty lists. */
export const contentOf = ({ attachments, suggestedActions, text }: StructuredChatActivity): Content => {
  if (attachments?.length) return { cards: attachments.map(({ content }) => content) }
  if (suggestedActions?.actions.length) return { replies: suggestedActions.actions }
  return { text }
}
