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
import { dialogErrorHandler } from '../statusHandlers'
import { getBotActivityIds } from './activityQueue'
import { fetchBotReply } from './fetchBotReply'

/**
 * Starts a conversation with the bot, and then loads what it says first. `topic` is the code of a flow (`flow_code` of the
 * topics). Returns whether the conversation was started.
 */
export const startStructuredChatConversation =
  (topic: string): AsyncAction<Promise<boolean>> =>
  (dispatch, getState) => {
    const earlierIds = getBotActivityIds(getState())
    return dispatch(
      load({
        request: () => startStructuredChatConversationRequest(topic),
        run: api =>
          api.post(STRUCTURED_CHAT_CONVERSATIONS_ENDPOINT, {
            conversationTopic: topic,
          } satisfies StartConversationRequest),
        success: () => dispatch => {
          dispatch(startStructuredChatConversationSuccess())
          return dispatch(fetchBotReply(earlierIds))
        },
        failure: text => startStructuredChatConversationFailure(text, topic),
        defaultText: messages.structuredChatNotStarted,
        handleStatus: dialogErrorHandler,
      }),
    )
  }
