import { fetchHasUsedStructuredChat } from '../../actions/structuredChat/fetchHasUsedStructuredChat'
import { fetchStructuredChatConversations } from '../../actions/structuredChat/fetchStructuredChatConversations'
import { fetchStructuredChatTopicsIfNeeded } from '../../actions/structuredChat/fetchStructuredChatTopics'
import { startStructuredChatConversation } from '../../actions/structuredChat/startStructuredChatConversation'
import { type AsyncAction } from '../../store/actions'
import { dismissStructuredChatRefusal } from '../../store/creators/structuredChat'
import { selectHasUsedStructuredChat } from '../../store/slices/appPreferences'
import { selectHasUsedStructuredChatError, selectRefusedTopic } from '../../store/slices/structuredChat'

/**
 * Loads what the chat with the bot shows: the topics, whether the person has ever used the chat, and the conversations. Resolves
 * once the request for the conversations has ended, even if it has failed.
 */
export const loadStructuredChat = (): AsyncAction<Promise<unknown>> => (dispatch, getState) => {
  void dispatch(fetchStructuredChatTopicsIfNeeded())
  // Who has used the chat once has used it for ever.
  if (!selectHasUsedStructuredChat(getState()) || selectHasUsedStructuredChatError(getState()))
    void dispatch(fetchHasUsedStructuredChat())
  return dispatch(fetchStructuredChatConversations())
}

/**
 * For the button "Try Again" below an error. If the back end has refused to start a conversation, starts it again. Otherwise
 * loads the chat, also after an answer that couldn't be sent: the person then gives it once more.
 */
export const retryAfterError = (): AsyncAction => (dispatch, getState) => {
  const refusedTopic = selectRefusedTopic(getState())
  if (refusedTopic) {
    void dispatch(startStructuredChatConversation(refusedTopic))
    return
  }
  dispatch(dismissStructuredChatRefusal())
  void dispatch(loadStructuredChat())
}
