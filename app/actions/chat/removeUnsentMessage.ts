import { deletePicture } from '@zelto/platform/keptPictures'
import { type AsyncAction } from '../../store/actions'
import { dequeueChatMessage } from '../../store/creators/chat'
import { selectUserId } from '../../store/slices/user'
import { type WrittenMessage } from '../../store/unsentMessages'

/** For a message that has arrived, or that the person doesn't want to send any more. Its picture leaves the device's storage. */
export const removeUnsentMessage =
  (message: WrittenMessage): AsyncAction =>
  (dispatch, getState) => {
    dispatch(dequeueChatMessage(message))
    const owner = String(selectUserId(getState()))
    for (const uri of message.pictureURLs ?? []) void deletePicture(owner, uri)
  }
