import { Announcement } from '@zelto/platform/announcements/Announcement'
import { CenteredActivityIndicator } from '@zelto/theme/CenteredActivityIndicator'
import { useEffect } from 'react'
import { startStructuredChatConversation } from '../../actions/structuredChat/startStructuredChatConversation'
import ErrorOverlay from '../../components/notices/ErrorOverlay'
import { dismissStructuredChatRefusal } from '../../store/creators/structuredChat'
import { useDispatch, useSelector } from '../../store/hooks'
import {
  selectConversations,
  selectIsProcessingActivitiesQueue,
  selectStructuredChatIsFetching,
  selectStructuredChatIsSending,
  selectStructuredChatTopics,
} from '../../store/slices/structuredChat'
import { selectAnnouncement } from './announcement'
import { ConversationList } from './ConversationList'
import { retryAfterError, selectBlockingError, useLoadedChat } from './loadStructuredChat'
import { TopicsSheet } from './TopicsSheet'
import { useCardInputs } from './useCardInputs'

interface Props {
  /** The code of a flow, which is a conversation on one topic. That conversation starts once the chat has loaded. */
  topicKey?: string
}

/** The troubleshooting chat: the person's conversations with a bot, and a button to start another one. */
export const StructuredChat = ({ topicKey: flowCode }: Props) => {
  const dispatch = useDispatch()
  const conversations = useSelector(selectConversations)
  const topics = useSelector(selectStructuredChatTopics)
  const error = useSelector(selectBlockingError)
  const isFetching = useSelector(selectStructuredChatIsFetching)
  const isSending = useSelector(selectStructuredChatIsSending)
  const isProcessingQueue = useSelector(selectIsProcessingActivitiesQueue)
  const announcement = useSelector(selectAnnouncement)
  // The inputs aren't a state of the list, because an error takes the place of the list, and the person would lose their text.
  const { inputs, setInput } = useCardInputs()
  useLoadedChat(flowCode)

  // The store keeps the error if the back end has refused an answer or a new conversation. When the person opens the chat the
  // next time, they should see their conversations again.
  useEffect(() => () => void dispatch(dismissStructuredChatRefusal()), [dispatch])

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
        startConversation={selectedCode => void dispatch(startStructuredChatConversation(selectedCode))}
      />
    </>
  )
}
