import { subMonths } from '@zelto/utils/days'
import { type StructuredChatConversation, type StructuredChatTopic } from '@zelto/wire/structuredChat'
import { slice } from '../slice'

export interface StructuredChatState {
  isFetching: boolean
  isSending: boolean
  /** The newest first. */
  conversations: StructuredChatConversation[]
  error: string | null
  topicsError: string | null
  hasUsedStructuredChatError: string | null
  isFetchingTopics: boolean
  topics: StructuredChatTopic[] | null
  /** Older activities aren't requested. */
  activitiesFilter: Date
  isLoadingIncomingChats: boolean
  isProcessingActivitiesQueue: boolean
}

const initial: StructuredChatState = {
  isFetching: false,
  isSending: false,
  conversations: [],
  error: null,
  topicsError: null,
  hasUsedStructuredChatError: null,
  isFetchingTopics: false,
  topics: null,
  activitiesFilter: subMonths(new Date(), 1),
  isLoadingIncomingChats: false,
  isProcessingActivitiesQueue: false,
}

export const structuredChat = slice(initial)
