import { type AssistantDialog, ResponseType } from '@zelto/chat/dialog/AssistantDialog'
import { readEach } from '@zelto/utils/readEach'
import { type DialogAnswer } from '@zelto/wire/chat'
import { type AsyncAction } from '../../store/actions'
import {
  answerAssistantDialog,
  dequeueChatMessage,
  sendChatMessageSuccess,
  sendDialogFailure,
} from '../../store/creators/chat'
import { selectUnsentMessages } from '../../store/slices/chat'
import { selectWebsiteURL } from '../../store/slices/config'
import { load } from '../load'
import { loginErrorHandler } from '../statusHandlers'
import { fetchChatMessages } from './fetchChatMessages'
import { sendDialogAnswer } from './sendDialogAnswer'

// The assistant can ask questions in a dialog within the chat, with options or a form. The person answers in that dialog.

/**
 * Returns the messages of the response, and puts the dialog, which the response has beside them, into the message it belongs to.
 */
const messagesWithDialog = ({ messages, dialog }: DialogAnswer) =>
  readEach(messages ?? [], message =>
    message.id === dialog?.dialog_data?.message_id
      ? { ...message, assistant_response_data: { assistant_conversation_dialog: dialog } }
      : message,
  )

/** Removes earlier answers to this dialog that couldn't be sent. */
const removeUnsentAnswers =
  ({ conversationDialogId }: AssistantDialog): AsyncAction =>
  (dispatch, getState) => {
    for (const message of selectUnsentMessages(getState()))
      if (message.conversationDialogId === conversationDialogId) dispatch(dequeueChatMessage(message))
  }

/** Shows the dialog as answered, and adds the messages of the response to the chat. */
const showSentAnswer =
  (dialog: AssistantDialog, response: DialogAnswer): AsyncAction =>
  (dispatch, getState) => {
    dispatch(removeUnsentAnswers(dialog))
    dispatch(answerAssistantDialog(dialog))
    const websiteURL = selectWebsiteURL(getState())
    for (const message of messagesWithDialog(response)) dispatch(sendChatMessageSuccess(message, websiteURL))
    void dispatch(fetchChatMessages())
  }

/** Shows the answer below the chat, as a message that couldn't be sent. */
const showUnsentAnswer =
  (dialog: AssistantDialog, answeredOn: Date): AsyncAction =>
  dispatch => {
    dispatch(removeUnsentAnswers(dialog))
    // Of a form with several answers, the chat only shows the first one.
    const { responseType, responseValue = '' } = dialog.prompts[0]?.responses?.[0] ?? {}
    const isPicture = responseType === ResponseType.IMAGE && !!responseValue
    dispatch(
      sendDialogFailure({
        id: answeredOn.getTime(),
        sentOn: answeredOn,
        content: isPicture ? '' : responseValue,
        pictureURLs: isPicture ? [responseValue] : [],
        conversationDialogId: dialog.conversationDialogId,
      }),
    )
  }

/**
 * Sends a dialog that the person has answered, and shows the result in the chat. Returns whether the answer has arrived. If it
 * hasn't, the dialog stays open, and the person can answer it again.
 */
export const sendAssistantConversationDialog =
  (dialog: AssistantDialog, answeredOn: Date): AsyncAction<Promise<boolean>> =>
  dispatch =>
    dispatch(
      load({
        run: api => dispatch(sendDialogAnswer(api, dialog)),
        success: response => showSentAnswer(dialog, response),
        failure: () => showUnsentAnswer(dialog, answeredOn),
        handleStatus: loginErrorHandler,
      }),
    )
