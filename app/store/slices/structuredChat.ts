import { subMonths } from '@zelto/utils/days'
import { slice } from '../slice'

/** A step of the bot or of the person, as it was received. */
export interface StructuredChatActivity {
  id: string
  type: string
  from: { id: string; role: 'bot' | 'user' }
  conversation: { id: string }
  text?: string
  value?: Record<string, unknown>
  attachments?: { content: unknown }[]
  suggestedActions?: { actions: unknown[] }
}

export interface StructuredChatConversation {
  user_flow: { user_flow_id: string; started_on: string }
  flow_history: { flow_name: string }[]
  /** The newest first. */
  activities: { activities: StructuredChatActivity[] }
}

export interface StructuredChatTopic {
  topic_name: string
  flows: { flow_name: string; flow_code: string }[]
}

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
