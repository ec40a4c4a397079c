import { sendMarketingEvents } from '@zelto/experiences/sendMarketingEvents'
import { messages } from '@zelto/translations/messages'
import { intlFormatMessage } from '@zelto/utils/messages'
import { type ServerChatMessage } from '@zelto/wire/chat'
import { patientApi } from '../../api/patientApi'
import { type AsyncAction } from '../../store/actions'
import { alertError } from '../../store/creators/alerts'
import { sendChatMessageSuccess } from '../../store/creators/chat'
import { type RootState } from '../../store/rootReducer'
import { selectIsChatInView } from '../../store/slices/chat'
import { selectWebsiteURL } from '../../store/slices/config'
import { selectEnrollmentUser } from '../../store/slices/enrollment'
import { type WrittenMessage } from '../../store/unsentMessages'
import { fetchAssistantSearch } from './fetchAssistantSearch'
import { fetchChatMessages } from './fetchChatMessages'
import { removeUnsentMessage } from './removeUnsentMessage'
import { sendPhotoAge } from './sendPhotoAge'

/** Reports to the marketing service that an applicant has written a message. */
const reportToMarketing = (state: RootState, { sentOn }: WrittenMessage) => {
  const zeltoId = selectEnrollmentUser(state)?.zeltoId
  const events = [{ name: 'MESSAGE_SENT', time: sentOn.toISOString() }]
  if (zeltoId) sendMarketingEvents(patientApi(state), zeltoId, { events })
}

/**
 * Moves a message that has arrived from the unsent ones into the chat. `storedMessage` is the message as the back end has stored
 * it. It is absent if the chat has the message already, because the newest page was loaded.
 *
 * Then loads the newest messages, since a patient may get an automatic reply at once. Applicants write to an advisor, who replies
 * later.
 */
export const addSentMessage =
  (message: WrittenMessage, storedMessage?: ServerChatMessage): AsyncAction<Promise<void>> =>
  async (dispatch, getState) => {
    dispatch(removeUnsentMessage(message))
    if (storedMessage) dispatch(sendChatMessageSuccess(storedMessage, selectWebsiteURL(getState())))

    // The back end has the message, but couldn't pass it on to the care team. The chat says so below it.
    if (storedMessage?.error_label && !selectIsChatInView(getState()))
      dispatch(alertError(intlFormatMessage(messages.chatMessageNotSent)))

    dispatch(sendPhotoAge(message, storedMessage))
    if (message.source === 'applicant') reportToMarketing(getState(), message)
    // Also loads the newest messages, once they contain the assistant's reply.
    else if (storedMessage?.is_assistant_eligible) await dispatch(fetchAssistantSearch(storedMessage.id))
    else await dispatch(fetchChatMessages())
  }
