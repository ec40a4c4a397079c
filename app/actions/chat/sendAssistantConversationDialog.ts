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

/** Loads the newest messages, and returns whether this dialog still has no answer there. */
const isStillOpen =
  ({ conversationDialogId }: AssistantDialog): AsyncAction<Promise<boolean>> =>
  async (dispatch, getState) => {
    await dispatch(fetchChatMessages())
    return selectChatMessages(getState()).some(
      ({ assistantDialogData: dialog }) =>
        dialog?.conversationDialogId === conversationDialogId && !hasDialogResponses(dialog),
    )
  }

/** Removes earlier answers to this dialog that couldn't be sent. */
const removeUnsentAnswers =
  ({ conversationDialogId }: AssistantDialog): AsyncAction =>
  (dispatch, getState) => {
    for (const message of selectUnsentMessages(getState()))
      if (message.conversationDialogId === conversationDialogId) dispatch(dequeueChatMessage(message))
  }

/** Shows the dialog as answered, and adds the messages of the response to the chat. */
const addAnswer =
  (dialog: AssistantDialog, response: DialogAnswer | undefined): AsyncAction =>
  (dispatch, getState) => {
    dispatch(removeUnsentAnswers(dialog))
    dispatch(answerAssistantDialog(dialog))

    // The response has the dialog beside the messages. In the chat it belongs to one of them.
    const storedDialog = response?.dialog
    for (const message of response?.messages ?? []) {
      const hasDialog = message.id === storedDialog?.dialog_data?.message_id
      const assistant_response_data = hasDialog
        ? { assistant_conversation_dialog: storedDialog }
        : message.assistant_response_data
      dispatch(sendChatMessageSuccess({ ...message, assistant_response_data }, selectWebsiteURL(getState())))
    }
    void dispatch(fetchChatMessages())
  }

/** Shows the answer below the chat, as a message that couldn't be sent. */
const addUnsentAnswer =
  (dialog: AssistantDialog, answeredOn: Date): AsyncAction =>
  dispatch => {
    dispatch(removeUnsentAnswers(dialog))
    dispatch(
      sendDialogFailure({
        id: answeredOn.getTime(),
        sentOn: answeredOn,
        content: dialog.prompts[0]?.responses?.[0]?.responseValue ?? '',
        conversationDialogId: dialog.conversationDialogId,
      }),
    )
  }

/** Sends an answered dialog, and shows the result in the chat. Returns whether the answer has arrived. */
export const sendAssistantConversationDialog =
  (dialog: AssistantDialog, answeredOn: Date): AsyncAction<Promise<boolean>> =>
  (dispatch, getState) =>
    dispatch(
      load({
        run: async api => {
          // The back end needs this id, which is missing as long as the profile couldn't be loaded.
          const zeltoId = selectZeltoId(getState())
          if (!zeltoId) throw new RequestFailure({})

          const response = await postAssistantConversationDialog(api, dialog, zeltoId)
          // Without messages in the response, only the chat shows whether the answer has arrived.
          if (!response?.messages && (await dispatch(isStillOpen(dialog))))
            throw new Error('The answer to a dialog has not arrived')
          return response
        },
        success: response => addAnswer(dialog, response),
        failure: () => addUnsentAnswer(dialog, answeredOn),
        handleStatus: ignoreStatus,
      }),
    )
