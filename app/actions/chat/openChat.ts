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

/** Loads what the chat opens with: the messages around the one that the assistant has found, or else the newest ones. */
export const openChat = (): AsyncAction<Promise<void>> => async (dispatch, getState) => {
  const hasFoundOne = () => selectZeltoAssistantChatMessageId(getState()) !== null
  const transaction = startTransaction({ name: TracingTransactionNames.chat })
  await dispatch(fetchChatMessages(hasFoundOne() ? 'found' : 'newest'))
  // A load forgets the message that it has found. So this is another one, which the assistant has found meanwhile.
  if (hasFoundOne() && !selectChatError(getState())) await dispatch(fetchChatMessages('found'))
  transaction.finish()
}

/** For "Try Again": repeats the load that has failed. */
export const retryFailedLoad = (): AsyncAction<Promise<void>> => async (dispatch, getState) => {
  const place = selectFailedPlace(getState())
  // The list may have begun anew since, and no longer lead on to such a page.
  const isOlder = place === 'older' && selectOlderLink(getState())
  const isNewer = place === 'newer' && selectNewerLink(getState())
  await dispatch(isOlder || isNewer ? fetchChatMessages(place) : openChat())
}
