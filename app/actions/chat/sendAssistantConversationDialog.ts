import { type AssistantDialog } from '@zelto/chat/dialog/AssistantDialog'
import { formatDialogForRequest } from '@zelto/chat/dialog/formatDialogForRequest'
import { hasDialogResponses } from '@zelto/chat/dialog/responses'
import { type DialogAnswer } from '@zelto/wire/chat'
import { CHAT_ASSISTANT_DIALOG_ENDPOINT } from '../../api/endpoints'
import { type PAClient } from '../../api/PAClient'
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

// The assistant asks questions in the chat, as a dialog with options or a form. The person answers there.

export const postAssistantConversationDialog = async (
  api: PAClient,
  dialog: AssistantDialog,
  zeltoId: string,
) => {
  const form = await formatDialogForRequest(dialog)
  form.append('zelto_id', zeltoId)
  return api.postForm<DialogAnswer | undefined>(CHAT_ASSISTANT_DIALOG_ENDPOINT, form)
}

/** The back end may have answered without saying anything. Then the newest page tells whether the dialog is still open. */
const checkArrival =
  ({ conversationDialogId }: AssistantDialog): AsyncAction<Promise<void>> =>
  async (dispatch, getState) => {
    await dispatch(fetchChatMessages())
    const isOpen = selectChatMessages(getState()).some(
      ({ assistantDialogData: dialog }) =>
        dialog?.conversationDialogId === conversationDialogId && !hasDialogResponses(dialog),
    )
    if (isOpen) throw new Error('The answer to a dialog has not arrived')
  }

const removeFailedAnswers =
  ({ conversationDialogId }: AssistantDialog): AsyncAction =>
  (dispatch, getState) => {
    for (const message of selectUnsentMessages(getState()))
      if (message.conversationDialogId === conversationDialogId) dispatch(dequeueChatMessage(message))
  }

/** Shows the dialog as answered, with the messages that follow. */
const addAnswer =
  (dialog: AssistantDialog, answer: DialogAnswer | undefined): AsyncAction =>
  (dispatch, getState) => {
    dispatch(removeFailedAnswers(dialog))
    dispatch(answerAssistantDialog(dialog))

    const storedDialog = answer?.dialog
    for (const message of answer?.messages ?? []) {
      const hasDialog = message.id === storedDialog?.dialog_data?.message_id
      const assistant_response_data = hasDialog
        ? { assistant_conversation_dialog: storedDialog }
        : message.assistant_response_data
      dispatch(sendChatMessageSuccess({ ...message, assistant_response_data }, selectWebsiteURL(getState())))
    }
    void dispatch(fetchChatMessages())
  }

/** Puts the answer below the messages, as one that wasn't sent. */
const addFailedAnswer =
  (dialog: AssistantDialog, answeredOn: Date): AsyncAction =>
  dispatch => {
    dispatch(removeFailedAnswers(dialog))
    dispatch(
      sendDialogFailure({
        id: answeredOn.getTime(),
        sentOn: answeredOn,
        content: dialog.prompts[0]?.responses?.[0]?.responseValue ?? '',
        conversationDialogId: dialog.conversationDialogId,
      }),
    )
  }

/** Sends an answered dialog, and gives whether it has arrived. */
export const sendAssistantConversationDialog =
  (dialog: AssistantDialog, answeredOn: Date): AsyncAction<Promise<boolean>> =>
  (dispatch, getState) =>
    dispatch(
      load({
        run: async api => {
          const zeltoId = selectZeltoId(getState())
          // The profile couldn't be loaded yet, and the back end takes no answer without the id.
          if (!zeltoId) throw { error: '' }
          const answer = await postAssistantConversationDialog(api, dialog, zeltoId)
          if (!answer?.messages) await dispatch(checkArrival(dialog))
          return answer
        },
        success: answer => addAnswer(dialog, answer),
        failure: () => addFailedAnswer(dialog, answeredOn),
        handleStatus: ignoreStatus,
      }),
    )
