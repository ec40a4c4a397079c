import { Announcement } from '@zelto/platform/announcements/Announcement'
import { CenteredActivityIndicator } from '@zelto/theme/CenteredActivityIndicator'
import { useEffect, useRef } from 'react'
import { startStructuredChatConversation } from '../../actions/structuredChat/startStructuredChatConversation'
import ErrorOverlay from '../../components/notices/ErrorOverlay'
import { dismissStructuredChatRefusal } from '../../store/creators/structuredChat'
import { useDispatch, useSelector } from '../../store/hooks'
import { type RootState } from '../../store/rootReducer'
import { selectIsAppForegrounded } from '../../store/slices/appState'
import {
  selectConversations,
  selectHasUsedStructuredChatError,
  selectIsProcessingActivitiesQueue,
  selectStructuredChatError,
  selectStructuredChatIsFetching,
  selectStructuredChatIsLoadingIncomingChats,
  selectStructuredChatIsSending,
  selectStructuredChatTopics,
} from '../../store/slices/structuredChat'
import { ConversationList } from './ConversationList'
import { loadStructuredChat, retryAfterError } from './loadStructuredChat'
import { selectNewestActivity } from './newestActivity'
import { spokenText } from './spokenText'
import { TopicsSheet } from './TopicsSheet'
import { useCardInputs } from './useCardInputs'

/**
 * Loads the chat when it opens, and whenever the app returns to the foreground. After the first load that ends meanwhile, starts
 * a conversation on the flow with the code `topicKey`, if there is one.
 */
const useLoadedChat = (topicKey?: string) => {
  const dispatch = useDispatch()
  const isForegrounded = useSelector(selectIsAppForegrounded)
  const pendingTopic = useRef(topicKey)
  useEffect(() => {
    if (!isForegrounded) return undefined
    let isCancelled = false
    const load = async () => {
      await dispatch(loadStructuredChat())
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

/** What screen readers announce: the newest thing that the bot has said while the chat is open, once its typing dots are gone. */
const selectAnnouncement = (state: RootState) => {
  const newest = selectNewestActivity(state)
  // The queue shows one by one what the bot has said since the last load.
  const hasJustArrived = selectIsProcessingActivitiesQueue(state)
  const isTyping = selectStructuredChatIsLoadingIncomingChats(state)
  return newest?.from.role === 'bot' && hasJustArrived && !isTyping ? spokenText(newest) : ''
}

/** The chat with the bot that helps with troubleshooting. `topicKey` is the code of a flow, with which a conversation starts. */
export const StructuredChat = ({ topicKey }: { topicKey?: string }) => {
  const dispatch = useDispatch()
  const conversations = useSelector(selectConversations)
  const topics = useSelector(selectStructuredChatTopics)
  const chatError = useSelector(selectStructuredChatError)
  const hasUsedError = useSelector(selectHasUsedStructuredChatError)
  const isFetching = useSelector(selectStructuredChatIsFetching)
  const isSending = useSelector(selectStructuredChatIsSending)
  const isProcessingQueue = useSelector(selectIsProcessingActivitiesQueue)
  const announcement = useSelector(selectAnnouncement)
  // Not part of the list: an error takes the place of the list, and what the person has typed must outlast that.
  const { inputs, setInput } = useCardInputs()
  useLoadedChat(topicKey)

  // The store would still have the error of a refused answer or start when the person opens the chat the next time.
  useEffect(() => () => void dispatch(dismissStructuredChatRefusal()), [dispatch])

  const error = chatError || hasUsedError
  if (error)
    return (
      <ErrorOverlay
        message={error}
        isRefreshing={isFetching || isSending}
        onRefresh={() => dispatch(retryAfterError())}
      />
    )
  if (isFetching && !conversations.length) return <CenteredActivityIndicator size="large" />
  return (
    <>
      <ConversationList inputs={inputs} onInput={setInput} />
      <Announcement text={announcement} />
      <TopicsSheet
        topics={topics ?? []}
        isDisabled={isProcessingQueue || isSending || isFetching}
        startConversation={flowCode => void dispatch(startStructuredChatConversation(flowCode))}
      />
    </>
  )
}
