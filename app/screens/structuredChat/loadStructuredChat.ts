import { useEffect, useRef } from 'react'
import { fetchHasUsedStructuredChat } from '../../actions/structuredChat/fetchHasUsedStructuredChat'
import { fetchStructuredChatConversations } from '../../actions/structuredChat/fetchStructuredChatConversations'
import { fetchStructuredChatTopicsIfNeeded } from '../../actions/structuredChat/fetchStructuredChatTopics'
import { startStructuredChatConversation } from '../../actions/structuredChat/startStructuredChatConversation'
import { type AsyncAction } from '../../store/actions'
import { dismissStructuredChatRefusal } from '../../store/creators/structuredChat'
import { useDispatch, useSelector } from '../../store/hooks'
import { selectHasUsedStructuredChat } from '../../store/slices/appPreferences'
import { selectIsAppForegrounded } from '../../store/slices/appState'
import { selectHasUsedStructuredChatError, selectRefusedTopic } from '../../store/slices/structuredChat'

/**
 * Loads what the chat with the bot shows: the topics, whether the person has ever used the chat, and the conversations. Resolves
 * once the request for the conversations has ended, even if it has failed.
 */
const loadStructuredChat = (): AsyncAction<Promise<unknown>> => (dispatch, getState) => {
  void dispatch(fetchStructuredChatTopicsIfNeeded())
  // Who has used the chat once has used it for ever.
  if (!selectHasUsedStructuredChat(getState()) || selectHasUsedStructuredChatError(getState()))
    void dispatch(fetchHasUsedStructuredChat())
  return dispatch(fetchStructuredChatConversations())
}

/**
 * Loads the chat when it is mounted, and whenever the app returns to the foreground. After the first load it also starts a
 * conversation on the flow with the code `topicKey`, if there is one.
 */
export const useLoadedChat = (topicKey?: string) => {
  const dispatch = useDispatch()
  const isForegrounded = useSelector(selectIsAppForegrounded)
  const pendingTopic = useRef(topicKey)
  useEffect(() => {
    if (!isForegrounded) return undefined
    let isCancelled = false
    const load = async () => {
      await dispatch(loadStructuredChat())
      // If the app is in the background by now, the conversation starts after the next load.
      if (isCancelled || !pendingTopic.current) return
      void dispatch(startStructuredChatConversation(pendingTopic.current))
      pendingTopic.current = undefined
    }
    void load()
    return () => {
      isCancelled = true
    }
  }, [dispatch, isForegrounded])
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
