import { downloadPicture } from '@zelto/platform/keptPictures'
import { messages } from '@zelto/translations/messages'
import { intlFormatMessage } from '@zelto/utils/messages'
import { type AsyncAction } from '../../store/actions'
import { type ChatMessage } from '../../store/chatMessages'
import { alertError } from '../../store/creators/alerts'
import { selectUnsentMessage, selectUnsentMessages } from '../../store/slices/chat'
import { type ChatRow, isHidden, isUnsent } from '../../store/unsentMessages'
import { sessionCheck } from '../sessionCheck'
import { deliverMessages } from './deliverMessages'
import { sendChatMessage } from './sendChatMessage'

/**
 * For a message that the back end has stored, but couldn't pass on to the care team. The same text and picture are sent as a new
 * message. The phone may not have the picture any more, so it comes from the website.
 */
const sendCopy =
  ({ content, sentOn, pictureURLs: [pictureURL] }: ChatMessage): AsyncAction<Promise<void>> =>
  async (dispatch, getState) => {
    const isSameSession = sessionCheck(getState)
    const picture = pictureURL && (await downloadPicture(pictureURL))
    if (!isSameSession()) return
    if (pictureURL && !picture) {
      dispatch(alertError(intlFormatMessage(messages.chatMessageNotSent)))
      return
    }
    await dispatch(sendChatMessage(content, sentOn, picture))
  }

/**
 * Sends a message of the chat again that has failed. One that the back end hasn't confirmed yet keeps its id, so that it can't
 * arrive twice.
 */
export const resendChatMessage =
  (message: ChatRow): AsyncAction<Promise<void>> =>
  async (dispatch, getState) => {
    if (!isUnsent(message)) {
      await dispatch(sendCopy(message))
      return
    }
    // A dialog has asked the person before. Meanwhile the message may have arrived, or may be on its way again.
    const currentMessage = selectUnsentMessage(getState(), message.id)
    if (currentMessage?.state === 'failed') await dispatch(deliverMessages([currentMessage]))
  }

/**
 * Sends the hidden messages again that have failed. They are hidden because the chat seems to have them already, which only the
 * back end can confirm (`unsentMessages.ts`). Those that have arrived don't arrive a second time.
 */
export const confirmHiddenMessages = (): AsyncAction => (dispatch, getState) => {
  for (const message of selectUnsentMessages(getState()).filter(isHidden))
    void dispatch(resendChatMessage(message))
}
