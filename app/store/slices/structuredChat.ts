import { subMonths } from '@zelto/utils/days'
import {
  type StructuredChatActivity,
  type StructuredChatConversation,
  type StructuredChatTopic,
} from '@zelto/wire/structuredChat'
import { createReducer } from '../createReducer'
import {
  addStructuredChatActivitiesToConversation,
  addStructuredChatActivityToConversation,
  dismissStructuredChatRefusal,
  fetchStructuredChatConversationsFailure,
  fetchStructuredChatConversationsRequest,
  fetchStructuredChatConversationsSuccess,
  fetchStructuredChatTopicsFailure,
  fetchStructuredChatTopicsRequest,
  fetchStructuredChatTopicsSuccess,
  sendStructuredChatMessageFailure,
  sendStructuredChatMessageRequest,
  sendStructuredChatMessageSuccess,
  setHasUsedStructuredChatError,
  setIsLoadingIncomingChats,
  setIsProcessingActivitiesQueue,
  startStructuredChatConversationFailure,
  startStructuredChatConversationRequest,
  startStructuredChatConversationSuccess,
  updateActivitiesFilterDate,
} from '../creators/structuredChat'
import { type RootState } from '../rootReducer'

/** How many months of past conversations are loaded at first, and by each press of "Load more". */
export const TIME_IN_MONTHS_TO_QUERY_ACTIVITIES = 1

/** The troubleshooting chat, in which a bot leads the patient through a conversation on a topic. */
export interface StructuredChatState {
  isFetching: boolean
  /** Whether an answer is being sent or a conversation started. */
  isSending: boolean
  /** The newest first. */
  conversations: StructuredChatConversation[]
  /** Why the conversations couldn't be loaded. */
  error: string | null
  /** Set if the back end has refused the last answer, or to start a conversation on this `topic`. */
  refusal: { error: string; topic?: string } | null
  topicsError: string | null
  hasUsedStructuredChatError: string | null
  isFetchingTopics: boolean
  topics: StructuredChatTopic[] | null
  /** Only activities since this time are requested. */
  activitiesFilter: Date
  /** Whether the bot's next message is still shown as typing dots. */
  isLoadingIncomingChats: boolean
  isProcessingActivitiesQueue: boolean
}

const initial: StructuredChatState = {
  isFetching: false,
  isSending: false,
  conversations: [],
  error: null,
  refusal: null,
  topicsError: null,
  hasUsedStructuredChatError: null,
  isFetchingTopics: false,
  topics: null,
  activitiesFilter: subMonths(new Date(), TIME_IN_MONTHS_TO_QUERY_ACTIVITIES),
  isLoadingIncomingChats: false,
  isProcessingActivitiesQueue: false,
}

const changeActivities = (
  conversations: StructuredChatConversation[],
  conversationId: string,
  change: (shown: StructuredChatActivity[]) => StructuredChatActivity[],
) =>
  conversations.map(conversation =>
    conversation.user_flow.user_flow_id === conversationId
      ? { ...conversation, activities: { activities: change(conversation.activities.activities) } }
      : conversation,
  )

export const structuredChat = createReducer(initial, mergeOn => {
  mergeOn(fetchStructuredChatConversationsRequest, () => ({ isFetching: true, error: null }))
  mergeOn(fetchStructuredChatConversationsSuccess, ({ payload }) => ({
    isFetching: false,
    conversations: payload,
    error: null,
  }))
  mergeOn(fetchStructuredChatConversationsFailure, ({ error }) => ({ isFetching: false, error }))
  mergeOn(updateActivitiesFilterDate, ({ payload }) => ({ activitiesFilter: payload }))
  mergeOn(addStructuredChatActivitiesToConversation, ({ activities, conversationId }, { conversations }) => ({
    isFetching: false,
    conversations: changeActivities(conversations, conversationId, () => activities),
  }))
  mergeOn(addStructuredChatActivityToConversation, ({ activity, conversationId }, { conversations }) => ({
    conversations: changeActivities(conversations, conversationId, shown => [activity, ...shown]),
  }))

  // `refusal` stays during the next try. Otherwise the screen would show a past conversation in the meantime.
  mergeOn([sendStructuredChatMessageRequest, startStructuredChatConversationRequest], () => ({
    isSending: true,
  }))
  mergeOn([sendStructuredChatMessageSuccess, startStructuredChatConversationSuccess], () => ({
    isSending: false,
    refusal: null,
  }))
  mergeOn(sendStructuredChatMessageFailure, ({ error }) => ({ isSending: false, refusal: { error } }))
  mergeOn(startStructuredChatConversationFailure, ({ error, topic }) => ({
    isSending: false,
    refusal: { error, topic },
  }))
  mergeOn(dismissStructuredChatRefusal, () => ({ refusal: null }))

  mergeOn(fetchStructuredChatTopicsRequest, () => ({ isFetchingTopics: true, topicsError: null }))
  mergeOn(fetchStructuredChatTopicsSuccess, ({ payload }) => ({
    isFetchingTopics: false,
    topics: payload,
    topicsError: null,
  }))
  mergeOn(fetchStructuredChatTopicsFailure, ({ error }) => ({
    isFetchingTopics: false,
    topicsError: error,
    topics: null,
  }))

  mergeOn(setHasUsedStructuredChatError, ({ payload }) => ({ hasUsedStructuredChatError: payload }))
  mergeOn(setIsLoadingIncomingChats, ({ payload }) => ({ isLoadingIncomingChats: payload }))
  mergeOn(setIsProcessingActivitiesQueue, ({ payload }) => ({ isProcessingActivitiesQueue: payload }))
})

export const selectConversations = ({ structuredChat }: RootState) => structuredChat.conversations
export const selectStructuredChatError = ({ structuredChat }: RootState) =>
  structuredChat.refusal?.error ?? structuredChat.error
/** The code of the flow (the topic) on which the last conversation couldn't be started. */
export const selectFailedFlowCode = ({ structuredChat }: RootState) => structuredChat.refusal?.topic
export const selectStructuredChatIsFetching = ({ structuredChat }: RootState) => structuredChat.isFetching
export const selectStructuredChatIsSending = ({ structuredChat }: RootState) => structuredChat.isSending
export const selectStructuredChatTopics = ({ structuredChat }: RootState) => structuredChat.topics
export const selectStructuredChatTopicsError = ({ structuredChat }: RootState) => structuredChat.topicsError
export const selectStructuredChatIsFetchingTopics = ({ structuredChat }: RootState) =>
  structuredChat.isFetchingTopics
export const selectStructuredChatActivitiesFilter = ({ structuredChat }: RootState) =>
  structuredChat.activitiesFilter
export const selectStructuredChatIsLoadingIncomingChats = ({ structuredChat }: RootState) =>
  structuredChat.isLoadingIncomingChats
export const selectIsProcessingActivitiesQueue = ({ structuredChat }: RootState) =>
  structuredChat.isProcessingActivitiesQueue
/** Why the app couldn't find out whether the person has ever used this chat. */
export const selectHasUsedStructuredChatError = ({ structuredChat }: RootState) =>
  structuredChat.hasUsedStructuredChatError

export const flowNameOf = ({ flow_history }: StructuredChatConversation) => flow_history.at(-1)?.flow_name

/** The flow that the newest conversation is in. */
export const selectCurrentFlowName = ({ structuredChat: { conversations } }: RootState) =>
  conversations[0] && flowNameOf(conversations[0])
