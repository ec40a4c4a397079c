import { useEffect, useRef } from 'react'
import { fetchHasUsedStructuredChat } from '../../actions/structuredChat/fetchHasUsedStructuredChat'
import { fetchStructuredChatConversations } from '../../actions/structuredChat/fetchStructuredChatConversations'
import { fetchStructuredChatTopicsIfNeeded } from '../../actions/structuredChat/fetchStructuredChatTopics'
import { startStructuredChatConversation } from '../../actions/structuredChat/startStructuredChatConversation'
import { type AsyncAction } from '../../store/actions'
import { dismissStructuredChatRefusal } from '../../store/creators/structuredChat'
import { useDispatch, useSelector } from '../../store/hooks'
import { type RootState } from '../../store/rootReducer'
import { selectHasUsedStructuredChat } from '../../store/slices/appPreferences'
import { selectIsAppForegrounded } from '../../store/slices/appState'
import {
  selectHasUsedStructuredChatError,
  selectFailedFlowCode,
  selectStructuredChatError,
} from '../../store/slices/structuredChat'

/** The error that replaces the chat, because a load has failed, or a message or a new conversation couldn't be sent. */
export const selectBlockingError = (state: RootState) =>
  selectStructuredChatError(state) || selectHasUsedStructuredChatError(state)

/**
 * Loads what the chat with the bot shows: the topics, whether the person has ever used the chat, and the conversations. Resolves
 * once the request for the conversations has ended, even if it has failed.
 */
const fetchComponentData = (): AsyncAction<Promise<unknown>> => (dispatch, getState) => {
  void dispatch(fetchStructuredChatTopicsIfNeeded())
  // Once the answer is yes, it stays yes, and nobody has to ask again.
  const hasUsedChat = selectHasUsedStructuredChat(getState())
  if (!hasUsedChat || selectHasUsedStructuredChatError(getState()))
    void dispatch(fetchHasUsedStructuredChat())
  return dispatch(fetchStructuredChatConversations())
}

/**
 * Loads the chat when it is mounted, and whenever the app returns to the foreground. After the first load it also starts a
 * conversation on one topic, if there is a `flowCode`. (The back end has a "flow" for each topic.)
 */
export const useLoadedChat = (flowCode?: string) => {
  const dispatch = useDispatch()
  const isForegrounded = useSelector(selectIsAppForegrounded)
  const pendingFlowCode = useRef(flowCode)
  useEffect(() => {
    if (!isForegrounded) return undefined
    let isCancelled = false
    const load = async () => {
      await dispatch(fetchComponentData())
      // If the app is in the background by now, the conversation starts after the next load.
      if (isCancelled || !pendingFlowCode.current) return
      // Also after a failed load, since this is a request of its own. If it fails, too, the store remembers the topic for "Try Again".
      void dispatch(startStructuredChatConversation(pendingFlowCode.current))
      pendingFlowCode.current = undefined
    }
    void load()
    return () => {
      isCancelled = true
    }
  }, [dispatch, isForegrounded])
}

/**
 * For the button "Try Again" below an error. If a conversation couldn't be started, starts it again. Otherwise loads the chat, also
 * after an answer that couldn't be sent: the person then gives it once more.
 */
export const retryAfterError = (): AsyncAction => (dispatch, getState) => {
  const failedFlowCode = selectFailedFlowCode(getState())
  if (failedFlowCode) {
    void dispatch(startStructuredChatConversation(failedFlowCode))
    return
  }
  dispatch(dismissStructuredChatRefusal())
  void dispatch(fetchComponentData())
}
