import { deletePicture } from '@zelto/platform/keptPictures'
import { type AsyncAction } from '../../store/actions'
import { dequeueChatMessage } from '../../store/creators/chat'
import { selectUserId } from '../../store/slices/user'
import { type WrittenMessage } from '../../store/unsentMessages'

/**
 * Removes a message from the unsent ones, because it has arrived or the person deletes it. Also deletes its picture on the phone.
 */
export const removeUnsentMessage =
  (message: WrittenMessage): AsyncAction =>
  (dispatch, getState) => {
    dispatch(dequeueChatMessage(message))
    // The form of the dialog is still open, and needs the picture to send the answer again.
    if (message.conversationDialogId) return
    const owner = String(selectUserId(getState()))
    for (const uri of message.pictureURLs ?? []) void deletePicture(owner, uri)
  }
