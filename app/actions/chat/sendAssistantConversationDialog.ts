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
import { selectChatMessages, selectQueuedChatMessages } from '../../store/slices/chat'
import { selectWebsiteURL } from '../../store/slices/config'
import { selectZeltoId } from '../../store/slices/user'
import { load } from '../load'
import { ignoreStatus } from '../statusHandlers'
import { fetchChatMessages } from './fetchChatMessages'

export const postAssistantConversationDialog = async (
  api: PAClient,
  dialog: AssistantDialog,
  zeltoId: string,
) => {
  const form = await formatDialogForRequest(dialog)
  form.append('zelto_id', zeltoId)
  return api.postForm<DialogAnswer | undefined>(CHAT_ASSISTANT_DIALOG_ENDPOINT, form)
}

/** For an answer that says nothing: only the newest page can tell then whether the dialog is still open. */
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

/** The rows that say that an answer to this dialog could not be sent. */
const removeFailedAnswers =
  ({ conversationDialogId }: AssistantDialog): AsyncAction =>
  (dispatch, getState) => {
    for (const entry of selectQueuedChatMessages(getState()))
      if (entry.conversationDialogId === conversationDialogId) dispatch(dequeueChatMessage(entry))
  }

const finish =
  (dialog: AssistantDialog, answer: DialogAnswer | undefined): AsyncAction =>
  (dispatch, getState) => {
    dispatch(removeFailedAnswers(dialog))
    dispatch(answerAssistantDialog(dialog))
    for (const message of answer?.messages ?? []) {
      const isAsking = message.id === answer?.dialog?.dialog_data?.message_id
      const assistant_response_data = isAsking
        ? { assistant_conversation_dialog: answer.dialog }
        : message.assistant_response_data
      dispatch(sendChatMessageSuccess({ ...message, assistant_response_data }, selectWebsiteURL(getState())))
    }
    void dispatch(fetchChatMessages())
  }

/** Sends an answered dialog, and gives whether it has arrived. If not, a row below the messages says so. */
export const sendAssistantConversationDialog =
  (dialog: AssistantDialog, answeredOn: Date): AsyncAction<Promise<boolean>> =>
  async (dispatch, getState) => {
    const zeltoId = selectZeltoId(getState())
    if (!zeltoId) return false
    return dispatch(
      load({
        run: async api => {
          const answer = await postAssistantConversationDialog(api, dialog, zeltoId)
          if (!answer?.messages) await dispatch(checkArrival(dialog))
          return answer
        },
        success: answer => finish(dialog, answer),
        failure: error => () => {
          const content = dialog.prompts[0]?.responses?.[0]?.responseValue ?? ''
          const { conversationDialogId } = dialog
          dispatch(removeFailedAnswers(dialog))
          dispatch(
            sendDialogFailure(
              {
                id: answeredOn.getTime(),
                sentOn: answeredOn,
                content,
                pictureURLs: [],
                conversationDialogId,
              },
              error,
            ),
          )
        },
        handleStatus: ignoreStatus,
      }),
    )
  }
