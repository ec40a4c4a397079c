import { type ServerChatMessage } from '@zelto/wire/chat'
import { type AssistantDialog } from '../dialog/AssistantDialog'

/** A message of the conversation that the web portals show. The phone app has its own type (`ChatMessage`). */
export interface ConversationMessage {
  /** Who has written the message. */
  type: 'coach' | 'chatbot' | 'user'
  /** Empty for the chatbot. */
  author: { fullName?: string | null; photoUrl?: string | null }
  content: {
    text: string
    /** The addresses of the pictures. */
    pictures: string[]
    assistantData?: unknown
  }
  errorLabel?: string | null
  id: number
  sentOn: string
  /** "read" or "unread". */
  state: string
  userId: number | string
  assistantDialogData?: AssistantDialog
}

export interface ServerConversationMessage extends ServerChatMessage {
  assistant_data?: unknown
  dialog_data?: AssistantDialog
}

const writerOf = (message: ServerChatMessage): Pick<ConversationMessage, 'type' | 'author'> => {
  if (!message.is_to_user) return { type: 'user', author: { fullName: message.user_fullname } }
  if (message.is_from_chatbot) return { type: 'chatbot', author: {} }
  return {
    type: 'coach',
    author: { fullName: message.coach_fullname, photoUrl: message.coach_photo_url },
  }
}

/** Converts a message that the back end has sent. */
export const transformChatMessage = (message: ServerConversationMessage): ConversationMessage => ({
  ...writerOf(message),
  content: {
    text: message.content,
    pictures: message.pictures ?? [],
    assistantData: message.assistant_data,
  },
  errorLabel: message.error_label,
  id: message.id,
  sentOn: message.sent_on,
  state: message.state,
  userId: message.user_id,
  assistantDialogData: message.dialog_data,
})

const partsOf = ({ assistantDialogData }: ConversationMessage) =>
  assistantDialogData?.prompts[0]?.promptData ?? []

/** Whether the assistant has sent this message in several parts. */
export const isAssistantMultiMessage = (message: ConversationMessage) =>
  message.type === 'chatbot' && partsOf(message).length > 1

/**
 * The parts of such a message, each as a message with the text of the part. All else is that of the whole message, also the `id`. So
 * a list of parts needs another React key, such as the index.
 */
export const oneMessageToMany = (message: ConversationMessage): ConversationMessage[] =>
  partsOf(message).map(({ text }) => ({ ...message, content: { ...message.content, text } }))
