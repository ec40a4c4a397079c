import { Announcement } from '@zelto/platform/announcements/Announcement'
import { CenteredActivityIndicator } from '@zelto/theme/CenteredActivityIndicator'
import { useCallback, useEffect, useRef, useState } from 'react'
import { fetchHasUsedStructuredChat } from '../../actions/structuredChat/fetchHasUsedStructuredChat'
import { fetchStructuredChatConversations } from '../../actions/structuredChat/fetchStructuredChatConversations'
import { fetchStructuredChatTopicsIfNeeded } from '../../actions/structuredChat/fetchStructuredChatTopics'
import { startStructuredChatConversation } from '../../actions/structuredChat/startStructuredChatConversation'
import ErrorOverlay from '../../components/notices/ErrorOverlay'
import { useDraft } from '../../storage/useDraft'
import { type AsyncAction } from '../../store/actions'
import { dismissStructuredChatRefusal } from '../../store/creators/structuredChat'
import { useDispatch, useSelector } from '../../store/hooks'
import { type RootState } from '../../store/rootReducer'
import { selectHasUsedStructuredChat } from '../../store/slices/appPreferences'
import { selectIsAppForegrounded } from '../../store/slices/appState'
import {
  selectConversations,
  selectHasUsedStructuredChatError,
  selectIsProcessingActivitiesQueue,
  selectRefusedTopic,
  selectStructuredChatError,
  selectStructuredChatIsFetching,
  selectStructuredChatIsLoadingIncomingChats,
  selectStructuredChatIsSending,
  selectStructuredChatTopics,
} from '../../store/slices/structuredChat'
import { SessionList, type TypedInputs } from './SessionList'
import { spokenText } from './spokenText'
import { TopicsSheet } from './TopicsSheet'

/** Resolves once the conversations are loaded, or couldn't be. */
const fetchComponentData = (): AsyncAction<Promise<unknown>> => (dispatch, getState) => {
  void dispatch(fetchStructuredChatTopicsIfNeeded())
  if (!selectHasUsedStructuredChat(getState()) || selectHasUsedStructuredChatError(getState()))
    void dispatch(fetchHasUsedStructuredChat())
  return dispatch(fetchStructuredChatConversations())
}

/** What the bot has just said, once its typing dots are gone. */
const selectNewStep = (state: RootState) => {
  const newest = selectConversations(state)[0]?.activities.activities[0]
  const isNew = selectIsProcessingActivitiesQueue(state) && !selectStructuredChatIsLoadingIncomingChats(state)
  return isNew && newest?.from.role === 'bot' ? newest : undefined
}

/** Starts a session on the flow with this code, once, when the first load has ended. */
const useLoads = (topicKey?: string) => {
  const dispatch = useDispatch()
  const isForegrounded = useSelector(selectIsAppForegrounded)
  const unusedTopic = useRef(topicKey)
  useEffect(() => {
    if (!isForegrounded) return undefined
    let isCurrent = true
    void dispatch(fetchComponentData()).then(() => {
      if (!isCurrent || !unusedTopic.current) return
      void dispatch(startStructuredChatConversation(unusedTopic.current))
      unusedTopic.current = undefined
    })
    return () => {
      isCurrent = false
    }
  }, [dispatch, isForegrounded])
}

/** Starts the session that could not be started, or else loads the sessions. */
const tryAgain = (): AsyncAction => (dispatch, getState) => {
  const topic = selectRefusedTopic(getState())
  if (topic) {
    void dispatch(startStructuredChatConversation(topic))
    return
  }
  dispatch(dismissStructuredChatRefusal())
  void dispatch(fetchComponentData())
}

/** The conversations with the bot that helps with troubleshooting. */
export const StructuredChat = ({ topicKey }: { topicKey?: string }) => {
  useLoads(topicKey)
  const dispatch = useDispatch()
  const conversations = useSelector(selectConversations)
  const chatError = useSelector(selectStructuredChatError)
  const hasUsedError = useSelector(selectHasUsedStructuredChatError)
  const isFetching = useSelector(selectStructuredChatIsFetching)
  const isSending = useSelector(selectStructuredChatIsSending)
  const isProcessingQueue = useSelector(selectIsProcessingActivitiesQueue)
  const topics = useSelector(selectStructuredChatTopics)
  const newStep = useSelector(selectNewStep)
  // Here, since they outlast an error, which takes the place of the list.
  const { draft, saveDraft } = useDraft<TypedInputs>('structuredChat')
  const [inputs, setInputs] = useState(draft ?? {})
  useEffect(() => saveDraft(inputs), [saveDraft, inputs])
  const setInput = useCallback(
    (activityId: string, inputId: string, text: string) =>
      setInputs(all => ({ ...all, [activityId]: { ...all[activityId], [inputId]: text } })),
    [],
  )

  // Opened again, it shows the sessions.
  useEffect(() => () => void dispatch(dismissStructuredChatRefusal()), [dispatch])

  const error = chatError || hasUsedError
  if (error)
    return (
      <ErrorOverlay
        message={error}
        isRefreshing={isFetching || isSending}
        onRefresh={() => dispatch(tryAgain())}
      />
    )
  if (isFetching && !conversations.length) return <CenteredActivityIndicator size="large" />
  return (
    <>
      <SessionList inputs={inputs} onInput={setInput} />
      <Announcement text={newStep ? spokenText(newStep) : ''} />
      <TopicsSheet
        topics={topics ?? []}
        isDisabled={isProcessingQueue || isSending || isFetching}
        startConversation={flowCode => void dispatch(startStructuredChatConversation(flowCode))}
      />
    </>
  )
}
