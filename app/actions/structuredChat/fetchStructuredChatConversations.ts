import { messages } from '@zelto/translations/messages'
import { subMonths } from '@zelto/utils/days'
import { readEach } from '@zelto/utils/readEach'
import { wait } from '@zelto/utils/wait'
import {
  type StructuredChatConversation,
  type StructuredChatConversationsAnswer,
} from '@zelto/wire/structuredChat'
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

const POLL_PAUSE_MS = 2000
const MAX_POLLS = 30

// The requests are numbered in the order in which they are sent, because their responses may arrive in another order.
let lastSentRequest = 0
let lastShownRequest = 0

/**
 * Loads the conversations of the last months, as far back as the patient has asked for, and shows them. With `isQuiet`, a failure
 * isn't shown, and the conversations stay as they are.
 */
const loadConversations =
  ({ isQuiet }: { isQuiet: boolean }): AsyncAction<Promise<boolean>> =>
  (dispatch, getState) => {
    const request = ++lastSentRequest
    const since = selectStructuredChatActivitiesFilter(getState()).toISOString()
    return dispatch(
      load({
        request: isQuiet ? undefined : fetchStructuredChatConversationsRequest,
        run: api =>
          api.getLists<StructuredChatConversationsAnswer>(
            `${STRUCTURED_CHAT_CONVERSATIONS_ENDPOINT}?watermark=${encodeURIComponent(since)}`,
            'conversations',
          ),
        success: ({ conversations }) => {
          const wasOvertaken = request < lastShownRequest
          // Either response may lack the latest activities, so this one is dropped, and the conversations are loaded once more.
          if (wasOvertaken) return loadConversations({ isQuiet })
          lastShownRequest = request
          return showConversations(readEach(conversations, readConversation))
        },
        failure: isQuiet ? undefined : fetchStructuredChatConversationsFailure,
        defaultText: messages.chatNotLoaded,
        handleStatus: isQuiet ? loginErrorHandler : errorHandler,
      }),
    )
  }

/** Loads the conversations for the person, who sees the progress or the error. Returns whether it has worked. */
export const fetchStructuredChatConversations = () => loadConversations({ isQuiet: false })

/** Loads the conversations again in the background. */
const refreshConversations = () => loadConversations({ isQuiet: true })

/**
 * Shows loaded conversations in the chat. If new activities are shown one by one, that takes some seconds. The bot may have said
 * more by then, so the conversations are loaded again.
 */
const showConversations =
  (conversations: StructuredChatConversation[]): AsyncAction =>
  dispatch => {
    void dispatch(addConversations(conversations))?.then(areAllShown => {
      if (areAllShown) void dispatch(refreshConversations())
    })
  }

/**
 * Loads the conversations after the person has written something. The bot may need a while for its reply, so they are then loaded
 * every two seconds in the background, for a minute at most, until the bot has said more than the `earlierIds`
 * (`selectBotActivityIds`). Resolves after the first load, and returns whether that has worked.
 */
export const fetchBotReply =
  (earlierIds: string[]): AsyncAction<Promise<boolean>> =>
  async (dispatch, getState) => {
    const isSameSession = sessionCheck(getState)
    const hasReplied = () => selectBotActivityIds(getState()).some(id => !earlierIds.includes(id))
    const pollForReply = async () => {
      for (let polls = 0; polls < MAX_POLLS && !hasReplied(); polls++) {
        await wait(POLL_PAUSE_MS)
        if (!isSameSession()) return
        await dispatch(refreshConversations())
      }
    }

    const isLoaded = await dispatch(fetchStructuredChatConversations())
    void pollForReply()
    return isLoaded
  }

/** Loads the conversations of one more month before those that the chat has. Returns whether it has worked. */
export const fetchMoreConversations = (): AsyncAction<Promise<boolean>> => (dispatch, getState) => {
  const since = selectStructuredChatActivitiesFilter(getState())
  dispatch(updateActivitiesFilterDate(subMonths(since, TIME_IN_MONTHS_TO_QUERY_ACTIVITIES)))
  return dispatch(fetchStructuredChatConversations())
}
