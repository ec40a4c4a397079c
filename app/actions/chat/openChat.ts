import { startTransaction, TracingTransactionNames } from '../../analytics/tracing'
import { type AsyncAction } from '../../store/actions'
import {
  selectChatError,
  selectFailedPlace,
  selectNewerLink,
  selectOlderLink,
  selectZeltoAssistantChatMessageId,
} from '../../store/slices/chat'
import { fetchChatMessages } from './fetchChatMessages'

/**
 * Loads the first messages of the chat: those around the message that the person has found with the assistant's search, or
 * else the newest ones.
 */
export const openChat = (): AsyncAction<Promise<void>> => async (dispatch, getState) => {
  const hasFoundMessage = () => selectZeltoAssistantChatMessageId(getState()) !== null
  const transaction = startTransaction({ name: TracingTransactionNames.chat })
  await dispatch(fetchChatMessages(hasFoundMessage() ? 'found' : 'newest'))
  // A found message is removed from the store once it is loaded. So if there is one now, the person has found it during the load.
  if (hasFoundMessage() && !selectChatError(getState())) await dispatch(fetchChatMessages('found'))
  transaction.finish()
}

/**
 * For "Try Again": repeats a load of older or newer messages that has failed. After any other failure the chat is loaded anew.
 */
export const retryFailedLoad = (): AsyncAction<Promise<void>> => async (dispatch, getState) => {
  const place = selectFailedPlace(getState())
  // Another load may have replaced the messages since then, so that such a page no longer follows them.
  const isOlder = place === 'older' && selectOlderLink(getState())
  const isNewer = place === 'newer' && selectNewerLink(getState())
  await dispatch(isOlder || isNewer ? fetchChatMessages(place) : openChat())
}
