import { fetchChatMessages } from '../../../actions/chat/fetchChatMessages'
import { startTransaction, TracingTransactionNames } from '../../../analytics/tracing'
import { type AsyncAction } from '../../../store/actions'
import { selectChatError, selectZeltoAssistantChatMessageId } from '../../../store/slices/chat'

/** Loads the newest messages, or those around the one that the assistant has asked for. Gives false if that failed. */
export const loadChat = (): AsyncAction<Promise<boolean>> => async (dispatch, getState) => {
  const transaction = startTransaction({ name: TracingTransactionNames.chat })
  await dispatch(fetchChatMessages({ messageId: selectZeltoAssistantChatMessageId(getState()) }))
  transaction.finish()
  return !selectChatError(getState())
}
