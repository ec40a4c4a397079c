import { messages } from '@zelto/translations/messages'
import { subMonths } from '@zelto/utils/days'
import { readEach } from '@zelto/utils/readEach'
import { type StructuredChatConversationsAnswer } from '@zelto/wire/structuredChat'
import { STRUCTURED_CHAT_CONVERSATIONS_ENDPOINT } from '../../api/endpoints'
import { type AsyncAction } from '../../store/actions'
import {
  fetchStructuredChatConversationsFailure,
  fetchStructuredChatConversationsRequest,
  updateActivitiesFilterDate,
} from '../../store/creators/structuredChat'
import {
  selectStructuredChatActivitiesFilter,
  TIME_IN_MONTHS_TO_QUERY_ACTIVITIES,
} from '../../store/slices/structuredChat'
import { load } from '../load'
import { addConversations } from './activityQueue'
import { readSession } from './readSession'

const loads = { started: 0, answered: 0 }

/**
 * Loads the sessions since `watermark`. Those of "Load more" show at once, what is new in others step by step. An answer
 * that comes later than that of a newer load may lack the latest steps, so the sessions are asked for again.
 */
export const fetchStructuredChatConversations =
  (watermark?: Date, isLoadMore = false): AsyncAction<Promise<boolean>> =>
  (dispatch, getState) => {
    const number = ++loads.started
    const since = watermark ?? selectStructuredChatActivitiesFilter(getState())
    return dispatch(
      load({
        request: fetchStructuredChatConversationsRequest,
        run: api =>
          api.getLists<StructuredChatConversationsAnswer>(
            `${STRUCTURED_CHAT_CONVERSATIONS_ENDPOINT}?watermark=${encodeURIComponent(since.toISOString())}`,
            'conversations',
          ),
        success: ({ conversations }) => {
          if (number < loads.answered) return fetchStructuredChatConversations(watermark, isLoadMore)
          loads.answered = number
          const sessions = readEach(conversations, readSession)
          return addConversations(sessions, isLoadMore, fetchStructuredChatConversations)
        },
        failure: fetchStructuredChatConversationsFailure,
        defaultText: messages.chatNotLoaded,
      }),
    )
  }

/** Goes back one more month. */
export const fetchMoreConversations = (): AsyncAction<Promise<boolean>> => (dispatch, getState) => {
  const since = subMonths(
    selectStructuredChatActivitiesFilter(getState()),
    TIME_IN_MONTHS_TO_QUERY_ACTIVITIES,
  )
  dispatch(updateActivitiesFilterDate(since))
  return dispatch(fetchStructuredChatConversations(since, true))
}
