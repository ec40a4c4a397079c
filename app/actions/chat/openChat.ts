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
 * Loads the first messages of the chat: those around the message that the person has picked in the assistant's search results, or
 * else the newest ones.
 */
export const openChat = (): AsyncAction<Promise<void>> => async (dispatch, getState) => {
  const hasPickedMessage = () => selectZeltoAssistantChatMessageId(getState()) !== null
  const transaction = startTransaction({ name: TracingTransactionNames.chat })
  await dispatch(fetchChatMessages(hasPickedMessage() ? 'found' : 'newest'))
  // After its load, a picked message is removed from the store. If there is one now, the person has picked it during the load.
  if (hasPickedMessage() && !selectChatError(getState())) await dispatch(fetchChatMessages('found'))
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
