import { trackViewedAssistantInChatSearchResults } from '@zelto/components/analytics/assistantEvents'
import { captureException } from '@zelto/platform/crashReporter'
import { type AssistantSearchAnswer } from '@zelto/wire/chat'
import { CHAT_ASSISTANT_ENDPOINT } from '../../api/endpoints'
import { analyticsClient } from '../../context/analyticsClient'
import { type AsyncAction } from '../../store/actions'
import { load } from '../load'
import { sessionCheck } from '../sessionCheck'
import { ignoreStatus } from '../statusHandlers'
import { fetchChatMessages } from './fetchChatMessages'

/** Reports the results to analytics. An error in doing so goes to the crash reporter, since the search itself has worked. */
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

/**
 * Asks the assistant to search for an answer to a message, and then loads the newest messages, which contain the answer. A
 * failure isn't shown to the person, whatever its status: the chat then only lacks the answer.
 */
export const fetchAssistantSearch =
  (messageId: number): AsyncAction<Promise<void>> =>
  async (dispatch, getState) => {
    const isSameSession = sessionCheck(getState)
    await dispatch(
      load({
        run: async api => {
          const request = { message_id: messageId }
          logResults(await api.post<AssistantSearchAnswer | undefined>(CHAT_ASSISTANT_ENDPOINT, request))
        },
        handleStatus: ignoreStatus,
      }),
    )
    if (isSameSession()) await dispatch(fetchChatMessages())
  }
