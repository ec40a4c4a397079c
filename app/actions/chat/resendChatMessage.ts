import { downloadPicture } from '@zelto/platform/keptPictures'
import { messages } from '@zelto/translations/messages'
import { intlFormatMessage } from '@zelto/utils/messages'
import { type AsyncAction } from '../../store/actions'
import { type ChatMessage } from '../../store/chatMessages'
import { alertError } from '../../store/creators/alerts'
import { sendChatMessageFailure, sendChatMessageRequest } from '../../store/creators/chat'
import { selectUnsentMessage, selectUnsentMessages } from '../../store/slices/chat'
import { selectAccountType } from '../../store/slices/user'
import { type ChatRow, isHidden, isUnsent, type UnsentMessage } from '../../store/unsentMessages'
import { sessionCheck } from '../sessionCheck'
import { deliverMessages } from './deliverMessages'
import { fetchChatMessages } from './fetchChatMessages'
import { sendChatMessage } from './sendChatMessage'

/**
 * Sends the text and the picture of a message once more, as a new message. For those that the back end has stored, but couldn't
 * pass on to the care team. The app only sends messages with a single picture. The phone may not have it any more, so it is
 * downloaded from the website.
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
    // Until the new message has arrived, the chat shows it with the time when the person wrote the text.
    await dispatch(sendChatMessage(content, sentOn, picture))
  }

/**
 * Sends an applicant's failed message again, unless the chat has it already, because only the response got lost. The back end
 * doesn't compare the ids of applicants' messages, and would store it twice.
 */
const resendUnlessArrived =
  (message: UnsentMessage): AsyncAction<Promise<void>> =>
  async (dispatch, getState) => {
    // Shows the message as on its way. A second press has no effect then.
    dispatch(sendChatMessageRequest(message))
    const hasLoadedChat = await dispatch(fetchChatMessages())
    // The load removes the message if it has arrived.
    const unsent = selectUnsentMessage(getState(), message.id)
    if (!unsent) return
    if (hasLoadedChat) await dispatch(deliverMessages([unsent]))
    else dispatch(sendChatMessageFailure(unsent))
  }

/** Sends a failed message again. One that the back end hasn't confirmed yet keeps its id, so that it can't arrive twice. */
export const resendChatMessage =
  (message: ChatRow): AsyncAction<Promise<void>> =>
  async (dispatch, getState) => {
    if (!isUnsent(message)) {
      await dispatch(sendCopy(message))
      return
    }
    // While the person was asked whether to send it again, the message may have arrived, or may already be on its way.
    const currentMessage = selectUnsentMessage(getState(), message.id)
    if (currentMessage?.state !== 'failed') return
    const isApplicant = selectAccountType(getState()) === 'applicant'
    await dispatch(isApplicant ? resendUnlessArrived(currentMessage) : deliverMessages([currentMessage]))
  }

/**
 * Sends failed messages again that are hidden, because the chat seems to have them already (`hideArrivedMessages`). Only the
 * response of the back end can confirm that. A message that has in fact arrived isn't added a second time.
 */
export const confirmHiddenMessages = (): AsyncAction => (dispatch, getState) => {
  for (const message of selectUnsentMessages(getState()).filter(isHidden))
    void dispatch(resendChatMessage(message))
}
