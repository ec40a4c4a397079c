import { fetchChatMessages } from '../../../actions/chat/fetchChatMessages'
import { startTransaction, TracingTransactionNames } from '../../../analytics/tracing'
import { type AsyncAction } from '../../../store/actions'
import {
  selectChatError,
  selectFailedDirection,
  selectNewerLink,
  selectOlderLink,
  selectZeltoAssistantChatMessageId,
} from '../../../store/slices/chat'

/** Loads the newest messages, or those around the one that the assistant has asked for. Gives false if that failed. */
export const loadChat = (): AsyncAction<Promise<boolean>> => async (dispatch, getState) => {
  const transaction = startTransaction({ name: TracingTransactionNames.chat })
  await dispatch(fetchChatMessages({ messageId: selectZeltoAssistantChatMessageId(getState()) }))
  const askedMeanwhile = selectZeltoAssistantChatMessageId(getState())
  if (askedMeanwhile && !selectChatError(getState()))
    await dispatch(fetchChatMessages({ messageId: askedMeanwhile }))
  transaction.finish()
  return !selectChatError(getState())
}

/** Repeats the load that has failed: that of an older or newer page, or else `loadNewest`. */
export const repeatLoad =
  (loadNewest: () => Promise<void>): AsyncAction<Promise<void>> =>
  async (dispatch, getState) => {
    const direction = selectFailedDirection(getState())
    const linkTo = direction === 'previous' ? selectOlderLink : selectNewerLink
    if (direction) await dispatch(fetchChatMessages({ source: linkTo(getState()), direction }))
    else await loadNewest()
  }
