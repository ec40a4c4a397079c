import { trackViewedAssistantInChatSearchResults } from '@zelto/components/analytics/assistantEvents'
import { captureException } from '@zelto/platform/crashReporter'
import { type AssistantSearchAnswer } from '@zelto/wire/chat'
import { CHAT_ASSISTANT_ENDPOINT } from '../../api/endpoints'
import { analyticsClient } from '../../context/analyticsClient'
import { type AsyncAction } from '../../store/actions'
import { load } from '../load'
import { ignoreStatus } from '../statusHandlers'
import { fetchChatMessages } from './fetchChatMessages'

const logResults = (answer: AssistantSearchAnswer | undefined) => {
  const { result_id, query } = answer?.message?.assistant_data?.results ?? {}
  try {
    trackViewedAssistantInChatSearchResults({
      analyticsClient,
      resultId: result_id ?? 'no result_id available in response',
      queryText: query ?? 'no queryText available in response',
    })
  } catch (error) {
    captureException(new Error(`Error tracking assistant search in Amplitude: ${String(error)}`))
  }
}

/** Lets the assistant answer a message. The results come with the newest page, and so does the message if it fails. */
export const fetchAssistantSearch =
  (messageId: number): AsyncAction<Promise<void>> =>
  async dispatch => {
    await dispatch(
      load({
        run: async api =>
          logResults(
            await api.post<AssistantSearchAnswer | undefined>(CHAT_ASSISTANT_ENDPOINT, {
              message_id: messageId,
            }),
          ),
        handleStatus: ignoreStatus,
      }),
    )
    await dispatch(fetchChatMessages())
  }
