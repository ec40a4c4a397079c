import { restorePictures } from '@zelto/platform/keptPictures'
import { createSelector } from 'reselect'
import { encryptedFlags } from '../../storage/encryptedItems'
import { keepUnsent } from '../../storage/keepUnsent'
import { type AsyncAction } from '../../store/actions'
import { type QueuedChatMessage } from '../../store/chatMessages'
import { queueChatMessage } from '../../store/creators/chat'
import { selectQueuedChatMessages } from '../../store/slices/chat'
import { selectUserId } from '../../store/slices/user'
import { sessionCheck } from '../sessionCheck'

/** The answer to a dialog isn't kept: it can only be given there, and the dialog asks again. */
const selectKept = createSelector(selectQueuedChatMessages, messages =>
  messages.filter(({ conversationDialogId }) => !conversationDialogId),
)

const picturesOf = (messages: QueuedChatMessage[]) => messages.flatMap(({ pictureURLs = [] }) => pictureURLs)

const restore =
  (messages: QueuedChatMessage[]): AsyncAction<Promise<void>> =>
  async (dispatch, getState) => {
    const isSameSession = sessionCheck(getState)
    const old = picturesOf(messages)
    const inUse = picturesOf(selectQueuedChatMessages(getState()))
    const places = await restorePictures(String(selectUserId(getState())), [...old, ...inUse])
    if (!isSameSession()) return
    // The newest comes last, since each goes to the front of the queue.
    for (const message of [...messages].reverse()) {
      const pictureURLs = message.pictureURLs?.flatMap(uri => places[old.indexOf(uri)] ?? [])
      if (message.content || pictureURLs?.length)
        dispatch(queueChatMessage({ ...message, sentOn: new Date(message.sentOn), pictureURLs }))
    }
  }

export const keepUnsentChatMessages = keepUnsent({
  flag: encryptedFlags.unsentChatMessages,
  selectItems: selectKept,
  restore,
})
