import { type AssistantDialog } from '@zelto/chat/dialog/AssistantDialog'
import { parseAssistantDialogData } from '@zelto/chat/dialog/dialogOnWire'
import { captureException } from '@zelto/platform/crashReporter'
import { parseTime } from '@zelto/utils/parseTime'
import { type ServerAssistantDialog, type ServerChatMessage } from '@zelto/wire/chat'
import { type AssistantSearchData, parseAssistantSearchData } from './assistantResults'

/** The two chats: patients write to their coach, and applicants, before the treatment, to an enrollment advisor. */
export type ChatSource = 'patient' | 'applicant'

/** A chat message as the back end has it. */
export interface ChatMessage {
  id: number
  /** By default that of patients. The ids of the two chats overlap, so only both together identify a message (`messageKey`). */
  source?: ChatSource
  sentOn: Date
  content: string
  pictureURLs: string[]
  userPhotoURL: string | null
  userInitials: string
  userFullname: string
  userId: string
  userHasSeen: boolean
  /** True for messages of the care team and the assistant, false for those of the person. */
  isToUser: boolean
  isFromChatbot: boolean
  coachFullname: string
  coachPhotoURL: string | null
  assistantSearchData: AssistantSearchData | null
  assistantDialogData: AssistantDialog | null
  /** The back end's text for a message that it has, but couldn't pass on to the care team. */
  error: string | null
  /** Only set for an `assistantPlaceholder`. */
  isLoading?: boolean
}

/** A dialog that can't be read is reported and left out, so that the message itself still shows. */
const parseDialog = (dialog: ServerAssistantDialog): AssistantDialog | null => {
  try {
    return parseAssistantDialogData(dialog)
  } catch (error) {
    captureException(error)
    return null
  }
}

/** Converts a message for the store. The paths of its pictures belong to `websiteURL`. */
export const parseChatMessage = (message: ServerChatMessage, websiteURL: string): ChatMessage => {
  const { assistant_search_result: search, assistant_conversation_dialog: dialog } =
    message.assistant_response_data ?? {}
  return {
    id: message.id,
    source: message.source ?? 'patient',
    sentOn: parseTime(message.sent_on),
    // Some messages have neither a text nor pictures.
    content: message.content ?? '',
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
    assistantDialogData: dialog?.dialog_data ? parseDialog(dialog.dialog_data) : null,
    error: message.error_label || null,
  }
}

/**
 * A row with a spinner that stands below a message while the assistant is answering it. Only patients have the assistant, so the
 * row belongs to their chat, like every message without a `source`. The answer comes with the newest page, which replaces the
 * list and so removes the placeholder (`addPage`).
 */
export const assistantPlaceholder = ({ userFullname, userId, sentOn }: ChatMessage): ChatMessage => ({
  id: Date.now(),
  // The row has to come after the message, even if the phone's clock is slow.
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

/** Identifies a message among those of both chats. */
export const messageKey = ({ source = 'patient', id }: ChatMessage) => `${source}-${id}`

/** Joins two lists, the newest message first. Of a message that both have, the version of `preferred` is taken. */
export const mergeMessages = (preferred: ChatMessage[], other: ChatMessage[]) => {
  const preferredKeys = new Set(preferred.map(messageKey))
  const added = other.filter(message => !preferredKeys.has(messageKey(message)))
  // The back end numbers messages in their order, so ids decide between those of the same time.
  return [...preferred, ...added].sort((a, b) => b.sentOn.getTime() - a.sentOn.getTime() || b.id - a.id)
}
