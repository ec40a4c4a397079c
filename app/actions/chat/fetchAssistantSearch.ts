import { trackViewedAssistantInChatSearchResults } from '@zelto/components/analytics/assistantEvents'
import { captureException } from '@zelto/platform/crashReporter'
import { type AssistantSearchAnswer } from '@zelto/wire/chat'
import { CHAT_ASSISTANT_ENDPOINT } from '../../api/endpoints'
import { analyticsClient } from '../../context/analyticsClient'
import { type AsyncAction } from '../../store/actions'
import { load } from '../load'
import { ignoreStatus } from '../statusHandlers'
import { fetchChatMessages } from './fetchChatMessages'

/** For the analytics. A failure there must not look like one of the search. */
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

/** Has the assistant answer a message. The newest page has its answer, or shows that there is none. */
export const fetchAssistantSearch =
  (messageId: number): AsyncAction<Promise<void>> =>
  async dispatch => {
    await dispatch(
      load({
        run: async api => {
          const request = { message_id: messageId }
          logResults(await api.post<AssistantSearchAnswer | undefined>(CHAT_ASSISTANT_ENDPOINT, request))
        },
        handleStatus: ignoreStatus,
      }),
    )
    await dispatch(fetchChatMessages())
  }
