import { messages } from '@zelto/translations/messages'
import { subMonths } from '@zelto/utils/days'
import { readEach } from '@zelto/utils/readEach'
import { wait } from '@zelto/utils/wait'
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
import { sessionCheck } from '../sessionCheck'
import { errorHandler, loginErrorHandler } from '../statusHandlers'
import { addConversations, selectBotActivityIds } from './activityQueue'
import { readConversation } from './readConversation'

const REPEAT_MS = 2000
const REPEATS = 30

const loads = { started: 0, answered: 0 }

/**
 * Loads the sessions since `watermark`. An answer that comes later than that of a newer load may lack the latest steps, so
 * the sessions are asked for again. Nobody waits for a quiet load: if it fails, the conversation stays on show.
 */
export const fetchStructuredChatConversations =
  (watermark?: Date, isQuiet = false): AsyncAction<Promise<boolean>> =>
  (dispatch, getState) => {
    const number = ++loads.started
    const since = watermark ?? selectStructuredChatActivitiesFilter(getState())
    return dispatch(
      load({
        request: isQuiet ? undefined : fetchStructuredChatConversationsRequest,
        run: api =>
          api.getLists<StructuredChatConversationsAnswer>(
            `${STRUCTURED_CHAT_CONVERSATIONS_ENDPOINT}?watermark=${encodeURIComponent(since.toISOString())}`,
            'conversations',
          ),
        success: ({ conversations }) => {
          if (number < loads.answered) return fetchStructuredChatConversations(watermark, isQuiet)
          loads.answered = number
          return addConversations(readEach(conversations, readConversation), fetchNextSteps)
        },
        failure: isQuiet ? undefined : fetchStructuredChatConversationsFailure,
        defaultText: messages.chatNotLoaded,
        handleStatus: isQuiet ? loginErrorHandler : errorHandler,
      }),
    )
  }

const fetchNextSteps = () => fetchStructuredChatConversations(undefined, true)

/**
 * Loads the sessions, and goes on for a minute until the bot has said more than the `known` steps: it may need a while.
 * Resolves once the first load has ended, and gives whether it has worked.
 */
export const fetchBotReply =
  (known: string[]): AsyncAction<Promise<boolean>> =>
  async (dispatch, getState) => {
    const isSameSession = sessionCheck(getState)
    const isWaiting = () => selectBotActivityIds(getState()).every(id => known.includes(id))
    const goOn = async () => {
      for (let count = 0; count < REPEATS && isWaiting(); count++) {
        await wait(REPEAT_MS)
        if (!isSameSession()) return
        await dispatch(fetchNextSteps())
      }
    }
    const isLoaded = await dispatch(fetchStructuredChatConversations())
    void goOn()
    return isLoaded
  }

/** Goes back one more month. */
export const fetchMoreConversations = (): AsyncAction<Promise<boolean>> => (dispatch, getState) => {
  const since = subMonths(
    selectStructuredChatActivitiesFilter(getState()),
    TIME_IN_MONTHS_TO_QUERY_ACTIVITIES,
  )
  dispatch(updateActivitiesFilterDate(since))
  return dispatch(fetchStructuredChatConversations(since))
}
