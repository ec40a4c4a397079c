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
import { sendErrorHandler } from '../statusHandlers'
import { selectBotActivityIds } from './activityQueue'
import { fetchBotReply } from './fetchStructuredChatConversations'

/** A quick reply has a text, a card what was put into it. */
export type StructuredChatAnswer = Pick<SendActivityRequest, 'text' | 'value'>

export const sendStructuredChatMessage =
  (
    { text, value }: StructuredChatAnswer,
    { id }: StructuredChatActivity['conversation'],
  ): AsyncAction<Promise<boolean>> =>
  (dispatch, getState) => {
    const known = selectBotActivityIds(getState())
    return dispatch(
      load({
        request: sendStructuredChatMessageRequest,
        run: api =>
          api.post(`${STRUCTURED_CHAT_ENDPOINT}/${encodeURIComponent(id)}/activities`, {
            text,
            value,
            conversation: { id, role: 'user' },
            channelId: 'botstream',
            type: 'message',
            from: { id: 'default-user', role: 'user' },
            locale: 'en-US',
          } satisfies SendActivityRequest),
        success: () => dispatch => {
          dispatch(sendStructuredChatMessageSuccess())
          return dispatch(fetchBotReply(known))
        },
        failure: sendStructuredChatMessageFailure,
        defaultText: messages.chatNotLoaded,
        handleStatus: sendErrorHandler,
      }),
    )
  }
