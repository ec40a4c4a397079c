/*
 * Builds the actions of the structured chat: loading conversations and topics, starting a
 * conversation, sending a message and putting activities into a conversation. Loading, starting
 * and sending each have a request, a success and a failure action. Their failures carry the error
 * text, and `dismissStructuredChatRefusal` removes it after a refusal.
 */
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
/**
 * Holds a Date object. JSON turns a Date into a string, so the value needs converting back if it
 * is ever stored that way.
 */
export const updateActivitiesFilterDate = setter<Date>(ActionType.UPDATE_ACTIVITIES_FILTER_DATE)

export const startStructuredChatConversationRequest = creator(
  ActionType.START_STRUCTURED_CHAT_CONVERSATION_REQUEST,
  (topic: string) => ({ topic }),
)
/**
 * Carries no conversation, so the new one has to reach the store through another action.
 */
export const startStructuredChatConversationSuccess = creator(
  ActionType.START_STRUCTURED_CHAT_CONVERSATION_SUCCESS,
)
/**
 * Gives back the topic as well, so the error can be tied to the start that failed.
 */
export const startStructuredChatConversationFailure = creator(
  ActionType.START_STRUCTURED_CHAT_CONVERSATION_FAILURE,
  (error: string, topic: string) => ({ error, topic }),
)

/**
 * Carries no message text, so the store can't learn from this action what is being sent.
 */
export const sendStructuredChatMessageRequest = creator(ActionType.SEND_STRUCTURED_CHAT_MESSAGE_REQUEST)
export const sendStructuredChatMessageSuccess = creator(ActionType.SEND_STRUCTURED_CHAT_MESSAGE_SUCCESS)
export const sendStructuredChatMessageFailure = creator(
  ActionType.SEND_STRUCTURED_CHAT_MESSAGE_FAILURE,
  withError,
)

/** Removes the error after a refused answer or a refused start of a conversation. */
export const dismissStructuredChatRefusal = creator(ActionType.DISMISS_STRUCTURED_CHAT_REFUSAL)

export const fetchStructuredChatTopicsRequest = creator(ActionType.FETCH_STRUCTURED_CHAT_TOPICS_REQUEST)
export const fetchStructuredChatTopicsSuccess = setter<StructuredChatTopic[]>(
  ActionType.FETCH_STRUCTURED_CHAT_TOPICS_SUCCESS,
)
export const fetchStructuredChatTopicsFailure = creator(
  ActionType.FETCH_STRUCTURED_CHAT_TOPICS_FAILURE,
  withError,
)

/** The error of the request that asks whether the person has ever used the structured chat. */
export const setHasUsedStructuredChatError = setter<string | null>(
  ActionType.SET_HAS_USED_STRUCTURED_CHAT_ERROR,
)

/** Replaces the activities that a conversation shows. */
export const addStructuredChatActivitiesToConversation = creator(
  ActionType.ADD_STRUCTURED_CHAT_ACTIVITIES_TO_CONVERSATION,
  (activities: StructuredChatActivity[], conversationId: string) => ({ activities, conversationId }),
)
export const addStructuredChatActivityToConversation = creator(
  ActionType.ADD_STRUCTURED_CHAT_ACTIVITY,
  (activity: StructuredChatActivity, conversationId: string) => ({ activity, conversationId }),
)
export const setIsLoadingIncomingChats = setter<boolean>(ActionType.LOADING_INCOMING_CHATS)
/**
 * The type speaks of a toggle, but the caller passes the state outright: true or false, not a
 * flip.
 */
export const setIsProcessingActivitiesQueue = setter<boolean>(ActionType.TOGGLE_PROCESSING_ACTIVITIES_QUEUE)
