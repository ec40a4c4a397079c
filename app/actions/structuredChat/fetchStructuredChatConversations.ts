import { messages } from '@zelto/translations/messages'
import { subMonths } from '@zelto/utils/days'
import { readEach } from '@zelto/utils/readEach'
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
import { errorHandler, loginErrorHandler } from '../statusHandlers'
import { addConversations } from './activityQueue'
import { readConversation } from './readConversation'

/**
 * Loads the conversations of the last months, as far back as the patient has asked for, and shows them. With `isQuiet`, a failure
 * isn't shown, and the conversations stay as they are.
 */
const loadConversations =
  ({ isQuiet }: { isQuiet: boolean }): AsyncAction<Promise<boolean>> =>
  (dispatch, getState) => {
    const since = selectStructuredChatActivitiesFilter(getState()).toISOString()
    return dispatch(
      load({
        request: isQuiet ? undefined : fetchStructuredChatConversationsRequest,
        about: 'conversations',
        run: api =>
          api.getLists<StructuredChatConversationsAnswer>(
            `${STRUCTURED_CHAT_CONVERSATIONS_ENDPOINT}?watermark=${encodeURIComponent(since)}`,
            'conversations',
          ),
        success: ({ conversations }) => showConversations(readEach(conversations, readConversation)),
        // The answer to a later call is already shown. Which of the two is newer depends on when the back end has read the
        // conversations, and nobody can tell that. So they are loaded once more.
        outdated: () => loadConversations({ isQuiet }),
        failure: isQuiet ? undefined : fetchStructuredChatConversationsFailure,
        defaultText: messages.chatNotLoaded,
        handleStatus: isQuiet ? loginErrorHandler : errorHandler,
      }),
    )
  }

/** Loads the conversations for the person, who sees the progress or the error. Returns whether it has worked. */
export const fetchStructuredChatConversations = () => loadConversations({ isQuiet: false })

/** Loads the conversations again in the background. */
export const refreshConversations = () => loadConversations({ isQuiet: true })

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

/** Loads the conversations of one more month before those that the chat has. Returns whether it has worked. */
export const fetchMoreConversations = (): AsyncAction<Promise<boolean>> => (dispatch, getState) => {
  const since = selectStructuredChatActivitiesFilter(getState())
  dispatch(updateActivitiesFilterDate(subMonths(since, TIME_IN_MONTHS_TO_QUERY_ACTIVITIES)))
  return dispatch(fetchStructuredChatConversations())
}
