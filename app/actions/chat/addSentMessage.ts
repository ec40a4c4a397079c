import { sendMarketingEvents } from '@zelto/experiences/sendMarketingEvents'
import { type ServerChatMessage } from '@zelto/wire/chat'
import { patientApi } from '../../api/patientApi'
import { type AsyncAction } from '../../store/actions'
import { sendChatMessageSuccess } from '../../store/creators/chat'
import { type RootState } from '../../store/rootReducer'
import { selectWebsiteURL } from '../../store/slices/config'
import { selectEnrollmentUser } from '../../store/slices/enrollment'
import { type WrittenMessage } from '../../store/unsentMessages'
import { fetchAssistantSearch } from './fetchAssistantSearch'
import { fetchChatMessages } from './fetchChatMessages'
import { removeUnsentMessage } from './removeUnsentMessage'

/** Tells the marketing service that an applicant has written. */
const reportToMarketing = (state: RootState, { sentOn }: WrittenMessage) => {
  const zeltoId = selectEnrollmentUser(state)?.zeltoId
  const events = [{ name: 'MESSAGE_SENT', time: sentOn.toISOString() }]
  if (zeltoId) sendMarketingEvents(patientApi(state), zeltoId, { events })
}

/**
 * Moves a message that has arrived from the unsent ones to the list, and loads what has been answered. `stored` is the
 * message as the back end has it. Without it, the list has the message already, from the newest page.
 */
export const addSentMessage =
  (message: WrittenMessage, stored?: ServerChatMessage): AsyncAction<Promise<void>> =>
  async (dispatch, getState) => {
    dispatch(removeUnsentMessage(message))
    if (stored) dispatch(sendChatMessageSuccess(stored, selectWebsiteURL(getState())))

    if (message.source === 'applicant') reportToMarketing(getState(), message)
    else if (stored?.is_assistant_eligible) await dispatch(fetchAssistantSearch(stored.id))
    else await dispatch(fetchChatMessages())
  }
