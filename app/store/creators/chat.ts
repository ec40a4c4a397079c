import { type AssistantDialog } from '@zelto/chat/dialog/AssistantDialog'
import { type ServerChatMessage } from '@zelto/wire/chat'
import { ActionType } from '../actionTypes'
import { type ChatLoad, type ChatPage, type ChatPlace } from '../chatPages'
import { creator, setter } from '../creator'
import { type WrittenMessage } from '../unsentMessages'

const withMessage = (message: WrittenMessage) => ({ message })

export const sendChatMessageRequest = creator(ActionType.SEND_CHAT_MESSAGE_REQUEST, withMessage)
/** Adds a message as the back end has stored it. */
export const sendChatMessageSuccess = creator(
  ActionType.SEND_CHAT_MESSAGE_SUCCESS,
  (message: ServerChatMessage, websiteURL: string) => ({ message, websiteURL }),
)
export const sendChatMessageFailure = creator(ActionType.SEND_CHAT_MESSAGE_FAILURE, withMessage)
export const sendDialogFailure = creator(ActionType.SEND_DIALOG_FAILURE, withMessage)
/** Restores an unsent message of an earlier session. */
export const queueChatMessage = creator(ActionType.QUEUE_CHAT_MESSAGE, withMessage)
/** Removes an unsent message. */
export const dequeueChatMessage = creator(ActionType.DEQUEUE_CHAT_MESSAGE, withMessage)

export const fetchChatMessagesRequest = creator(ActionType.FETCH_CHAT_MESSAGES_REQUEST, (load: ChatLoad) => ({
  load,
}))
export const fetchChatMessagesSuccess = creator(ActionType.FETCH_CHAT_MESSAGES_SUCCESS, (page: ChatPage) => ({
  page,
}))
export const fetchChatMessagesFailure = creator(
  ActionType.FETCH_CHAT_MESSAGES_FAILURE,
  (error: string, place: ChatPlace) => ({ error, place }),
)

/**
 * The person has read all messages that were sent before this time. The back end writes it in UTC without a zone, the app with
 * one.
 */
export const setChatCursor = setter<string | null>(ActionType.SET_CHAT_CURSOR)
export const setChatInView = setter<boolean>(ActionType.SET_CHAT_IN_VIEW)
/** The message that the person has picked in the assistant's search results. The chat opens at it. */
export const setAssistantChatMessageId = creator(
  ActionType.SET_ASSISTANT_CHAT_MESSAGE_ID,
  (messageId: number | null) => ({ messageId }),
)
/** Replaces an open dialog by the one that the person has answered. */
export const answerAssistantDialog = creator(
  ActionType.ANSWER_ASSISTANT_DIALOG,
  (dialog: AssistantDialog) => ({ dialog }),
)

/** Shows the messages as read. This isn't undone if the request fails. */
export const markApplicantMessagesReadRequest = creator(ActionType.MARK_APPLICANT_MESSAGES_READ_REQUEST)
export const markApplicantMessagesReadSuccess = creator(ActionType.MARK_APPLICANT_MESSAGES_READ_SUCCESS)
export const markApplicantMessagesReadFailed = creator(
  ActionType.MARK_APPLICANT_MESSAGES_READ_FAILED,
  (error: string) => ({ error }),
)
