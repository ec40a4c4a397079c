import {
  type StructuredChatActivity,
  type StructuredChatConversation,
  type StructuredChatTopic,
} from '@zelto/wire/structuredChat'
import { ActionType } from '../actionTypes'
import { creator, setter } from '../creator'

const withError = (error: string) => ({ error })

export const fetchStructuredChatConversationsRequest = creator(
  ActionType.FETCH_STRUCTURED_CHAT_CONVERSATIONS_REQUEST,
)
/** Replaces all conversations. */
export const fetchStructuredChatConversationsSuccess = setter<StructuredChatConversation[]>(
  ActionType.FETCH_STRUCTURED_CHAT_CONVERSATIONS_SUCCESS,
)
export const fetchStructuredChatConversationsFailure = creator(
  ActionType.FETCH_STRUCTURED_CHAT_CONVERSATIONS_FAILURE,
  withError,
)
export const updateActivitiesFilterDate = setter<Date>(ActionType.UPDATE_ACTIVITIES_FILTER_DATE)

export const startStructuredChatConversationRequest = creator(
  ActionType.START_STRUCTURED_CHAT_CONVERSATION_REQUEST,
  (topic: string) => ({ topic }),
)
export const startStructuredChatConversationSuccess = creator(
  ActionType.START_STRUCTURED_CHAT_CONVERSATION_SUCCESS,
)
export const startStructuredChatConversationFailure = creator(
  ActionType.START_STRUCTURED_CHAT_CONVERSATION_FAILURE,
  (error: string, topic: string) => ({ error, topic }),
)

export const sendStructuredChatMessageRequest = creator(ActionType.SEND_STRUCTURED_CHAT_MESSAGE_REQUEST)
export const sendStructuredChatMessageSuccess = creator(ActionType.SEND_STRUCTURED_CHAT_MESSAGE_SUCCESS)
export const sendStructuredChatMessageFailure = creator(
  ActionType.SEND_STRUCTURED_CHAT_MESSAGE_FAILURE,
  withError,
)

/** Forgets that an answer or the start of a session was refused. */
export const dismissStructuredChatRefusal = creator(ActionType.DISMISS_STRUCTURED_CHAT_REFUSAL)

export const fetchStructuredChatTopicsRequest = creator(ActionType.FETCH_STRUCTURED_CHAT_TOPICS_REQUEST)
export const fetchStructuredChatTopicsSuccess = setter<StructuredChatTopic[]>(
  ActionType.FETCH_STRUCTURED_CHAT_TOPICS_SUCCESS,
)
export const fetchStructuredChatTopicsFailure = creator(
  ActionType.FETCH_STRUCTURED_CHAT_TOPICS_FAILURE,
  withError,
)

/** Why the check failed whether the person has ever used the structured chat. */
export const setHasUsedStructuredChatError = setter<string | null>(
  ActionType.SET_HAS_USED_STRUCTURED_CHAT_ERROR,
)

/** Gives a conversation these activities in place of those that it shows. */
export const addStructuredChatActivitiesToConversation = creator(
  ActionType.ADD_STRUCTURED_CHAT_ACTIVITIES_TO_CONVERSATION,
  (payload: StructuredChatActivity[], conversationId: string) => ({ payload, meta: conversationId }),
)
export const addStructuredChatActivityToConversation = creator(
  ActionType.ADD_STRUCTURED_CHAT_ACTIVITY,
  (payload: StructuredChatActivity, conversationId: string) => ({ payload, meta: conversationId }),
)
export const setIsLoadingIncomingChats = setter<boolean>(ActionType.LOADING_INCOMING_CHATS)
export const setIsProcessingActivitiesQueue = setter<boolean>(ActionType.TOGGLE_PROCESSING_ACTIVITIES_QUEUE)
