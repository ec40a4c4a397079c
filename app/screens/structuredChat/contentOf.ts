import {
  type StructuredChatAction,
  type StructuredChatActivity,
  type StructuredChatCard,
} from '@zelto/wire/structuredChat'

type Content =
  | { kind: 'cards'; cards: StructuredChatCard[] }
  | { kind: 'quickReplies'; quickReplies: StructuredChatAction[] }
  /** Empty for an activity that shows nothing, such as the values that the person has sent from a card. */
  | { kind: 'text'; text: string }

/** Returns what the chat shows of an activity. Cards replace quick replies, and both replace the text. */
export const contentOf = ({ attachments, suggestedActions, text }: StructuredChatActivity): Content => {
  if (attachments?.length) return { kind: 'cards', cards: attachments.map(({ content }) => content) }
  if (suggestedActions?.actions.length)
    return { kind: 'quickReplies', quickReplies: suggestedActions.actions }
  return { kind: 'text', text: text ?? '' }
}
