import { type AssistantDialog } from '@zelto/chat/dialog/AssistantDialog'
import { formatDialogForRequest } from '@zelto/chat/dialog/formatDialogForRequest'
import { hasDialogResponses } from '@zelto/chat/dialog/responses'
import { type DialogAnswer } from '@zelto/wire/chat'
import { CHAT_ASSISTANT_DIALOG_ENDPOINT } from '../../api/endpoints'
import { type PAClient } from '../../api/PAClient'
import { RequestFailure } from '../../api/RequestFailure'
import { type AsyncAction } from '../../store/actions'
import {
  answerAssistantDialog,
  dequeueChatMessage,
  sendChatMessageSuccess,
  sendDialogFailure,
} from '../../store/creators/chat'
import { selectChatMessages, selectUnsentMessages } from '../../store/slices/chat'
import { selectWebsiteURL } from '../../store/slices/config'
import { selectZeltoId } from '../../store/slices/user'
import { load } from '../load'
import { ignoreStatus } from '../statusHandlers'
import { fetchChatMessages } from './fetchChatMessages'

// The assistant can ask questions in a dialog within the chat, with options or a form. The person answers in that dialog.

/** Sends an answered dialog. The response contains the dialog as it is stored, and the messages that follow. */
export const postAssistantConversationDialog = async (
  api: PAClient,
  dialog: AssistantDialog,
  zeltoId: string,
) => {
  const form = await formatDialogForRequest(dialog)
  form.append('zelto_id', zeltoId)
  return api.postForm<DialogAnswer | undefined>(CHAT_ASSISTANT_DIALOG_ENDPOINT, form)
}

/**
 * Loads the newest messages, and returns whether this dialog has no answer there. If they can't be loaded, that is true as well,
 * because the store still has the dialog as it was before the answer.
 */
const isUnanswered =
  ({ conversationDialogId }: AssistantDialog): AsyncAction<Promise<boolean>> =>
  async (dispatch, getState) => {
    await dispatch(fetchChatMessages())
    return selectChatMessages(getState()).some(
      ({ assistantDialogData: dialog }) =>
        dialog?.conversationDialogId === conversationDialogId && !hasDialogResponses(dialog),
    )
  }

/** Sends the answer to a dialog. Rejects if it hasn't arrived, as far as the app can know. */
const sendAnswer =
  (api: PAClient, dialog: AssistantDialog): AsyncAction<Promise<DialogAnswer>> =>
  async (dispatch, getState) => {
    // The back end needs this id, which is missing as long as the profile couldn't be loaded.
    const zeltoId = selectZeltoId(getState())
    if (!zeltoId) throw new RequestFailure({})

    const response = await postAssistantConversationDialog(api, dialog, zeltoId)
    // A response without messages confirms nothing, so the chat has to show the answer. In case of doubt the person answers
    // again, since otherwise the answer might be lost.
    if (!response?.messages && (await dispatch(isUnanswered(dialog))))
      throw new Error('The answer to a dialog has not arrived')
    return response ?? {}
  }

/**
 * Returns the messages of the response, and puts the dialog, which the response has beside them, into the message it belongs to.
 */
const messagesWithDialog = ({ messages, dialog }: DialogAnswer) =>
  (messages ?? []).map(message =>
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
    dispatch(
      sendDialogFailure({
        id: answeredOn.getTime(),
        sentOn: answeredOn,
        // Of a form with several answers, the chat only shows the first one.
        content: dialog.prompts[0]?.responses?.[0]?.responseValue ?? '',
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
        run: api => dispatch(sendAnswer(api, dialog)),
        success: response => showSentAnswer(dialog, response),
        failure: () => showUnsentAnswer(dialog, answeredOn),
        handleStatus: ignoreStatus,
      }),
    )
