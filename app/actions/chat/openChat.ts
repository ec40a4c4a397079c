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
  const transaction = startTransaction({ name: TracingTransactionNames.chat })
  const foundId = selectZeltoAssistantChatMessageId(getState())
  // For 'found', `fetchChatMessages` takes the same id from the store.
  await dispatch(fetchChatMessages(foundId === null ? 'newest' : 'found'))

  // The person may have found another message during the load.
  const newFoundId = selectZeltoAssistantChatMessageId(getState())
  const hasFoundAnother = newFoundId !== null && newFoundId !== foundId
  if (hasFoundAnother && !selectChatError(getState())) await dispatch(fetchChatMessages('found'))
  transaction.finish()
}

/**
 * For "Try Again": repeats a load of older or newer messages that has failed. After any other failure the chat is opened anew.
 */
export const retryFailedLoad = (): AsyncAction<Promise<void>> => async (dispatch, getState) => {
  const place = selectFailedPlace(getState())
  // Another load may have replaced the messages since then, so that such a page no longer follows them.
  const isOlder = place === 'older' && selectOlderLink(getState())
  const isNewer = place === 'newer' && selectNewerLink(getState())
  if (isOlder || isNewer) await dispatch(fetchChatMessages(place))
  else await dispatch(openChat())
}
