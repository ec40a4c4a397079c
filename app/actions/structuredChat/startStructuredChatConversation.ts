import { messages } from '@zelto/translations/messages'
import { type StartConversationRequest } from '@zelto/wire/structuredChat'
import { STRUCTURED_CHAT_CONVERSATIONS_ENDPOINT } from '../../api/endpoints'
import { type AsyncAction } from '../../store/actions'
import {
  startStructuredChatConversationFailure,
  startStructuredChatConversationRequest,
  startStructuredChatConversationSuccess,
} from '../../store/creators/structuredChat'
import { load } from '../load'
import { sendErrorHandler } from '../statusHandlers'
import { selectBotActivityIds } from './activityQueue'
import { fetchBotReply } from './fetchStructuredChatConversations'

/** Starts a session on the flow with this code. */
export const startStructuredChatConversation =
  (topic: string): AsyncAction<Promise<boolean>> =>
  (dispatch, getState) => {
    const known = selectBotActivityIds(getState())
    return dispatch(
      load({
        request: () => startStructuredChatConversationRequest(topic),
        run: api =>
          api.post(STRUCTURED_CHAT_CONVERSATIONS_ENDPOINT, {
            conversationTopic: topic,
          } satisfies StartConversationRequest),
        success: () => dispatch => {
          dispatch(startStructuredChatConversationSuccess())
          return dispatch(fetchBotReply(known))
        },
        failure: text => startStructuredChatConversationFailure(text, topic),
        defaultText: messages.structuredChatNotStarted,
        handleStatus: sendErrorHandler,
      }),
    )
  }
