import { startTransaction, TracingTransactionNames } from '../../analytics/tracing'
import { type AsyncAction } from '../../store/actions'
import {
  selectChatError,
  selectFailedPlace,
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
export const repeatLoad = (): AsyncAction<Promise<void>> => async (dispatch, getState) => {
  const place = selectFailedPlace(getState())
  await dispatch(place === 'older' || place === 'newer' ? fetchChatMessages(place) : openChat())
}
