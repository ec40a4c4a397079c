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

/** All unsent messages but the answers to the assistant's dialogs. A dialog stays open until the back end has its answer. */
const selectMessagesToKeep = createSelector(selectUnsentMessages, messages =>
  messages.filter(({ conversationDialogId }) => !conversationDialogId),
)

const picturesOf = (messages: UnsentMessage[]) => messages.flatMap(({ pictureURLs = [] }) => pictureURLs)

/** Returns where the pictures of these messages can be read now, by their old addresses. For lost ones that is undefined. */
const restorePictures =
  (messages: UnsentMessage[]): AsyncAction<Promise<Record<string, string | undefined>>> =>
  async (_dispatch, getState) => {
    const owner = String(selectUserId(getState()))
    const pictures = picturesOf(messages)
    // `restorePicturesAndCleanUp` deletes the copies of all other pictures. So it also gets the pictures that the person has sent
    // since the login. Pictures that they send from now on are only copied after this call, since `keptPictures` carries out one
    // call after the other.
    const newPictures = picturesOf(selectUnsentMessages(getState()))
    const addresses = await restorePicturesAndCleanUp(owner, [...pictures, ...newPictures])
    return Object.fromEntries(pictures.map((picture, index) => [picture, addresses[index]]))
  }

const restoreMessages =
  (messages: UnsentMessage[]): AsyncAction<Promise<void>> =>
  async (dispatch, getState) => {
    const isSameSession = sessionCheck(getState)
    const addresses = await dispatch(restorePictures(messages))
    if (!isSameSession()) return

    for (const message of messages) {
      const pictureURLs = message.pictureURLs?.flatMap(picture => addresses[picture] ?? [])
      const isEmpty = !message.content && !pictureURLs?.length
      // Stored messages have their times as texts.
      if (!isEmpty) dispatch(queueChatMessage({ ...message, sentOn: new Date(message.sentOn), pictureURLs }))
    }
  }

/**
 * To be called with the store when a session starts. Brings back the messages that the person couldn't send in earlier sessions,
 * and from then on stores all unsent ones on the phone, encrypted.
 */
export const keepUnsentChatMessages = createUnsentBackup({
  flag: encryptedFlags.unsentChatMessages,
  selectItems: selectMessagesToKeep,
  restore: restoreMessages,
})
