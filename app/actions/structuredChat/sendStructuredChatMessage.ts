import { messages } from '@zelto/translations/messages'
import { type SendActivityRequest, type StructuredChatActivity } from '@zelto/wire/structuredChat'
import { STRUCTURED_CHAT_ENDPOINT } from '../../api/endpoints'
import { type AsyncAction } from '../../store/actions'
import {
  sendStructuredChatMessageFailure,
  sendStructuredChatMessageRequest,
  sendStructuredChatMessageSuccess,
} from '../../store/creators/structuredChat'
import { load } from '../load'
import { dialogErrorHandler } from '../statusHandlers'
import { getBotActivityIds } from './activityQueue'
import { fetchBotReply } from './fetchBotReply'

/** What the person has answered: the `text` of a suggested reply, or the `value` with what they have entered in a card. */
export type StructuredChatAnswer = Pick<SendActivityRequest, 'text' | 'value'>

/** Sends an answer to the bot, and then loads its reply. Returns whether the answer was sent. */
export const sendStructuredChatMessage =
  (
    { text, value }: StructuredChatAnswer,
    { id: conversationId }: StructuredChatActivity['conversation'],
  ): AsyncAction<Promise<boolean>> =>
  (dispatch, getState) => {
    const earlierIds = getBotActivityIds(getState())
    return dispatch(
      load({
        request: sendStructuredChatMessageRequest,
        run: api =>
          api.post(`${STRUCTURED_CHAT_ENDPOINT}/${encodeURIComponent(conversationId)}/activities`, {
            text,
            value,
            conversation: { id: conversationId, role: 'user' },
            channelId: 'botstream',
            type: 'message',
            from: { id: 'default-user', role: 'user' },
            locale: 'en-US',
          } satisfies SendActivityRequest),
        success: () => dispatch => {
          dispatch(sendStructuredChatMessageSuccess())
          return dispatch(fetchBotReply(earlierIds))
        },
        failure: sendStructuredChatMessageFailure,
        defaultText: messages.chatNotLoaded,
        handleStatus: dialogErrorHandler,
      }),
    )
  }
