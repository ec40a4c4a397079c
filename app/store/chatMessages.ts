import { type AssistantDialog } from '@zelto/chat/dialog/AssistantDialog'
import { parseAssistantDialogData } from '@zelto/chat/dialog/dialogOnWire'
import { parseTime } from '@zelto/utils/parseTime'
import { readEach } from '@zelto/utils/readEach'
import { type ServerChatMessage } from '@zelto/wire/chat'
import { type AssistantSearchData, parseAssistantSearchData } from './assistantResults'

/** Patients talk with their coach. Before the treatment, as applicants, they talked with an enrollment advisor. */
export type ChatSource = 'patient' | 'applicant'

/** A message that the back end has. */
export interface ChatMessage {
  id: number
  /** The chat that the message belongs to. Messages of both chats may have the same id. */
  source?: ChatSource
  sentOn: Date
  content: string
  pictureURLs: string[]
  userPhotoURL: string | null
  userInitials: string
  userFullname: string
  userId: string
  userHasSeen: boolean
  /** From the care team or the assistant. All others are the person's own. */
  isToUser: boolean
  isFromChatbot: boolean
  coachFullname: string
  coachPhotoURL: string | null
  assistantSearchData: AssistantSearchData | null
  assistantDialogData: AssistantDialog | null
  /** Why the message didn't reach the care team, in the back end's words. */
  error: string | null
  /** Only of a placeholder: see `assistantPlaceholder`. */
  isLoading?: boolean
}

/** `websiteURL` is where the pictures are. */
export const parseChatMessage = (message: ServerChatMessage, websiteURL: string): ChatMessage => {
  const { assistant_search_result: search, assistant_conversation_dialog: dialog } =
    message.assistant_response_data ?? {}
  return {
    id: message.id,
    source: message.source ?? 'patient',
    sentOn: parseTime(message.sent_on),
    content: message.content,
    pictureURLs: (message.pictures ?? []).map(path => websiteURL + path),
    userPhotoURL: message.user_photo_url ?? null,
    userInitials: message.user_avatar_letters,
    userFullname: message.user_fullname,
    userId: message.user_id,
    userHasSeen: message.state !== 'unread',
    isToUser: message.is_to_user,
    isFromChatbot: message.is_from_chatbot,
    coachFullname: message.coach_fullname,
    coachPhotoURL: message.coach_photo_url ?? null,
    assistantSearchData: search?.results?.search_result_content_items
      ? parseAssistantSearchData(search.results)
      : null,
    // A dialog that can't be read is left out, and the message stays.
    assistantDialogData: readEach([dialog?.dialog_data ?? null], parseAssistantDialogData)[0] ?? null,
    error: message.error_label || null,
  }
}

/**
 * Stands below a message that the assistant can answer, with a spinner, until it has. Then the newest page is loaded, and a
 * patient's list begins anew with it (`addPage`), without the placeholder.
 */
export const assistantPlaceholder = ({ userFullname, userId, sentOn }: ChatMessage): ChatMessage => ({
  id: Date.now(),
  // The clock of the phone may be slow.
  sentOn: new Date(Math.max(Date.now(), sentOn.getTime() + 1)),
  content: '',
  pictureURLs: [],
  userPhotoURL: null,
  userInitials: '',
  userFullname,
  userId,
  userHasSeen: false,
  isToUser: true,
  isFromChatbot: true,
  coachFullname: '',
  coachPhotoURL: null,
  assistantSearchData: null,
  assistantDialogData: null,
  error: null,
  isLoading: true,
})

export const messageKey = ({ source = 'patient', id }: ChatMessage) => `${source}-${id}`

/** Joins two lists, the newest message first. What is in both stays as it is in the first list. */
export const mergeMessages = (first: ChatMessage[], second: ChatMessage[]) => {
  const firstKeys = new Set(first.map(messageKey))
  const added = second.filter(message => !firstKeys.has(messageKey(message)))
  // Of messages with the same time the later one has the higher id.
  return [...first, ...added].sort((a, b) => b.sentOn.getTime() - a.sentOn.getTime() || b.id - a.id)
}
