import { type AssistantDialog } from '@zelto/chat/dialog/AssistantDialog'
import { formatDialogForRequest } from '@zelto/chat/dialog/formatDialogForRequest'
import { hasDialogResponses } from '@zelto/chat/dialog/responses'
import { type DialogAnswer } from '@zelto/wire/chat'
import { CHAT_ASSISTANT_DIALOG_ENDPOINT } from '../../api/endpoints'
import { type PAClient } from '../../api/PAClient'
import { RequestFailure } from '../../api/RequestFailure'
import { type AsyncAction } from '../../store/actions'
import { selectChatMessages } from '../../store/slices/chat'
import { selectZeltoId } from '../../store/slices/user'
import { sessionCheck } from '../sessionCheck'
import { fetchChatMessages } from './fetchChatMessages'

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

/**
 * Sends the person's answer to a dialog of the chat's assistant, and resolves to the response. Rejects if the answer hasn't
 * arrived, as far as the app can know.
 */
export const sendDialogAnswer =
  (api: PAClient, dialog: AssistantDialog): AsyncAction<Promise<DialogAnswer>> =>
  async (dispatch, getState) => {
    // The back end needs this id, which is missing as long as the profile couldn't be loaded.
    const zeltoId = selectZeltoId(getState())
    if (!zeltoId) throw new RequestFailure({})

    const isSameSession = sessionCheck(getState)
    const response = await postAssistantConversationDialog(api, dialog, zeltoId)
    // A response without messages confirms nothing, so the chat has to show the answer. In case of doubt the person answers
    // again, since otherwise the answer might be lost.
    if (!response?.messages && isSameSession() && (await dispatch(isUnanswered(dialog))))
      throw new Error('The answer to a dialog has not arrived')
    return response ?? {}
  }
