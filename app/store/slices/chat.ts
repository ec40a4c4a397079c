import { FetchingStatus } from '../fetchingStatus'
import { slice } from '../slice'

export interface ChatMessage {
  id: number
  source: 'patient' | 'applicant'
  sentOn: Date
  content: string
  pictureURLs: string[]
  userPhotoURL: string | null
  userInitials: string
  userFullname: string
  userId: string
  userHasSeen: boolean
  isToUser: boolean
  isFromChatbot: boolean
  coachFullname: string
  coachPhotoURL: string | null
  error?: string
  isLoading?: boolean
}

/** A message that the back end hasn't confirmed yet. */
export interface QueuedChatMessage {
  id: number
  sentOn: Date
  content: string
  pictureURLs?: string[]
  error: string | null
  isQueued: true
}

export interface ChatState {
  /** The person has read all messages up to this time. */
  chatCursor: Date | null
  error: string | null
  isFetching: boolean
  isFetchingChatCursor: FetchingStatus
  isSending: boolean
  /** The newest first, as are the queued ones. */
  messages: ChatMessage[]
  nextPageToken: string | null
  queuedMessages: QueuedChatMessage[]
  /** The message at which the assistant asked the chat to open. */
  zeltoAssistantChatMessageId: number | null
  nextLink?: string | null
  previousLink?: string | null
}

export const initialChatState: ChatState = {
  chatCursor: null,
  error: null,
  isFetching: false,
  isFetchingChatCursor: FetchingStatus.IDLE,
  isSending: false,
  messages: [],
  nextPageToken: null,
  queuedMessages: [],
  zeltoAssistantChatMessageId: null,
}

export const chat = slice(initialChatState)
