import { restorePicturesAndCleanUp } from '@zelto/platform/keptPictures'
import { createSelector } from 'reselect'
import { createUnsentBackup } from '../../storage/createUnsentBackup'
import { encryptedFlags } from '../../storage/encryptedItems'
import { type AsyncAction } from '../../store/actions'
import { queueChatMessage } from '../../store/creators/chat'
import { selectUnsentMessages } from '../../store/slices/chat'
import { selectUserId } from '../../store/slices/user'
import { type UnsentMessage } from '../../store/unsentMessages'
import { sessionCheck } from '../sessionCheck'

/** The answer to a dialog isn't kept: it can only be given there, and the dialog asks again. */
const selectKept = createSelector(selectUnsentMessages, messages =>
  messages.filter(({ conversationDialogId }) => !conversationDialogId),
)

const picturesOf = (messages: UnsentMessage[]) => messages.flatMap(({ pictureURLs = [] }) => pictureURLs)

const restore =
  (messages: UnsentMessage[]): AsyncAction<Promise<void>> =>
  async (dispatch, getState) => {
    const isSameSession = sessionCheck(getState)
    const pictures = picturesOf(messages)
    // All other copies of pictures are deleted, so those of messages written since the login are asked for, too. A copy that
    // is made from now on is safe: `keptPictures` starts with it only after this.
    const inUse = picturesOf(selectUnsentMessages(getState()))
    const owner = String(selectUserId(getState()))
    const restored = await restorePicturesAndCleanUp(owner, [...pictures, ...inUse])
    if (!isSameSession()) return

    for (const message of messages) {
      // The picture may be in another place now, or gone.
      const pictureURLs = message.pictureURLs?.flatMap(uri => restored[pictures.indexOf(uri)] ?? [])
      if (message.content || pictureURLs?.length)
        dispatch(queueChatMessage({ ...message, sentOn: new Date(message.sentOn), pictureURLs }))
    }
  }

/** Keeps unsent messages on the device, encrypted, and brings back those of an earlier session. */
export const keepUnsentChatMessages = createUnsentBackup({
  flag: encryptedFlags.unsentChatMessages,
  selectItems: selectKept,
  restore,
})
