import { type AssistantDialog } from '@zelto/chat/dialog/AssistantDialog'
import { type ServerChatMessage } from '@zelto/wire/chat'
import { ActionType } from '../actionTypes'
import { type QueuedChatMessage } from '../chatMessages'
import { creator, setter } from '../creator'
import { type FetchingStatus } from '../fetchingStatus'

/** A message as it is put into the queue, which adds what is missing. */
export type UnsentChatMessage = Omit<QueuedChatMessage, 'error' | 'isQueued'>

const withMessage = (message: UnsentChatMessage) => ({ message })
const withMessageAndError = (message: UnsentChatMessage, error: string) => ({ message, error })

export const sendChatMessageRequest = creator(ActionType.SEND_CHAT_MESSAGE_REQUEST, withMessage)
export const sendChatMessageSuccess = creator(
  ActionType.SEND_CHAT_MESSAGE_SUCCESS,
  (message: ServerChatMessage, websiteURL: string) => ({ message, websiteURL }),
)
export const sendChatMessageFailure = creator(ActionType.SEND_CHAT_MESSAGE_FAILURE, withMessageAndError)
export const sendDialogFailure = creator(ActionType.SEND_DIALOG_FAILURE, withMessageAndError)
/** Brings back a message that an earlier session has left. */
export const queueChatMessage = creator(ActionType.QUEUE_CHAT_MESSAGE, withMessage)
export const dequeueChatMessage = creator(ActionType.DEQUEUE_CHAT_MESSAGE, withMessage)

/** In place of a link: the older messages are in the chat that the person had as an applicant. */
export const APPLICANT_LINK = 'applicant'

/** Which way a page leads from those that are loaded. */
export type PageDirection = 'previous' | 'next'

export interface ChatPage {
  messages: ServerChatMessage[]
  websiteURL: string
  /** To the page with older messages, or `APPLICANT_LINK`. */
  nextLink?: string | null
  /** To the page with newer messages. */
  previousLink?: string | null
  /** Without a direction it is the newest page. */
  direction?: PageDirection
  replaceExistingMessages?: boolean
  /** The list has changed since the page was asked for. It knows better, and a page that a link leads to doesn't fit. */
  isOutdated?: boolean
  /** Of the applicant's chat. */
  nextPageToken?: string | null
}

export const fetchChatMessagesRequest = creator(ActionType.FETCH_CHAT_MESSAGES_REQUEST)
export const fetchChatMessagesSuccess = creator(
  ActionType.FETCH_CHAT_MESSAGES_SUCCESS,
  (page: ChatPage) => page,
)
/** `direction` is that of the page, if it isn't the newest one. */
export const fetchChatMessagesFailure = creator(
  ActionType.FETCH_CHAT_MESSAGES_FAILURE,
  (error: string, direction?: PageDirection) => ({ error, direction }),
)

/** A time in UTC, with or without a zone. */
export const setChatCursor = setter<string | null>(ActionType.SET_CHAT_CURSOR)
export const setIsFetchingChatCursor = setter<FetchingStatus>(ActionType.SET_IS_FETCHING_CHAT_CURSOR)
export const setAssistantChatMessageId = creator(
  ActionType.SET_ASSISTANT_CHAT_MESSAGE_ID,
  (messageId: number | null) => ({ messageId }),
)
/** Puts an answered dialog in place of the open one. */
export const answerAssistantDialog = creator(
  ActionType.ANSWER_ASSISTANT_DIALOG,
  (dialog: AssistantDialog) => ({ dialog }),
)

export const sendApplicantChatMessageRequest = creator(
  ActionType.SEND_APPLICANT_CHAT_MESSAGE_REQUEST,
  (content: string) => ({ content }),
)
export const markApplicantMessagesReadRequest = creator(ActionType.MARK_APPLICANT_MESSAGES_READ_REQUEST)
export const markApplicantMessagesReadSuccess = creator(ActionType.MARK_APPLICANT_MESSAGES_READ_SUCCESS)
export const markApplicantMessagesReadFailed = creator(
  ActionType.MARK_APPLICANT_MESSAGES_READ_FAILED,
  (error: string) => ({ error }),
)
