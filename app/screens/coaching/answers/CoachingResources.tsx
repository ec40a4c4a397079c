import { AppText } from '@zelto/theme/AppText'
import { CenteredActivityIndicator } from '@zelto/theme/CenteredActivityIndicator'
import { Sizes } from '@zelto/theme/sizes'
import { Space } from '@zelto/theme/space'
import { Theme } from '@zelto/theme/theme'
import { messages } from '@zelto/translations/messages'
import { useEffect } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import {
  fetchStructuredChatTopics,
  fetchStructuredChatTopicsIfNeeded,
} from '../../../actions/structuredChat/fetchStructuredChatTopics'
import { startStructuredChatConversation } from '../../../actions/structuredChat/startStructuredChatConversation'
import { ClickableElement } from '../../../analytics/elements'
import { getCommonProperties, logClickEvent, type Properties } from '../../../analytics/events'
import { startTransaction, TracingTransactionNames } from '../../../analytics/tracing'
import { ScreenWidth } from '../../../components/layout/ScreenWidth'
import { SectionNotLoaded } from '../../../components/notices/SectionNotLoaded'
import { navigateToStructuredChatModal } from '../../../navigation/modals'
import { COACHING_SCREEN_ID } from '../../../navigation/screenIds'
import { useDispatch, useSelector } from '../../../store/hooks'
import { isOnReversal } from '../../../store/plans'
import {
  selectStructuredChatIsFetchingTopics,
  selectStructuredChatTopics,
  selectStructuredChatTopicsError,
} from '../../../store/slices/structuredChat'
import { selectCurrentPlanDefinitionName } from '../../../store/slices/user'
import { CommonSupportTopics } from './CommonSupportTopics'
import { TopicsList } from './TopicsList'

const styles = StyleSheet.create({
  content: { alignItems: 'center', paddingVertical: Space[6] },
  column: { paddingHorizontal: Sizes.GUTTER_SIZE_LARGE, gap: Space[8] },
  section: { gap: Space[4] },
  topics: { borderTopWidth: 1, borderTopColor: Theme.borderLight },
  loading: { height: 100 },
  topic: { paddingHorizontal: 0 },
  link: { alignSelf: 'flex-start', paddingVertical: Space[3] },
})

const logClick = (element: string, destination?: string, properties?: Properties) =>
  logClickEvent(element, { ...getCommonProperties(COACHING_SCREEN_ID, destination), ...properties })

const openStructuredChat = () =>
  void navigateToStructuredChatModal({
    onCloseModal: () => logClick(ClickableElement.StructuredChatModalCloseButton),
  })

const openPastSessions = () => {
  logClick(ClickableElement.ViewPastSessions, 'structured_chat')
  openStructuredChat()
}

/** What the troubleshooting chat can help with. */
const TroubleshootingTopics = () => {
  const dispatch = useDispatch()
  const isFetching = useSelector(selectStructuredChatIsFetchingTopics)
  const topics = useSelector(selectStructuredChatTopics)
  const error = useSelector(selectStructuredChatTopicsError)
  const start = (flowCode: string) => {
    void dispatch(startStructuredChatConversation(flowCode))
    openStructuredChat()
    logClick(ClickableElement.SelectNewTopic, 'structured_chat', { label: flowCode })
  }
  return (
    <View style={styles.section}>
      <AppText type="h1" message={messages.quickAnswers} />
      <AppText message={messages.quickAnswersIntroduction} />
      <View style={styles.topics}>
        {isFetching ? (
          <View style={styles.loading}>
            <CenteredActivityIndicator size="large" />
          </View>
        ) : error ? (
          <SectionNotLoaded title={error} tryAgain={() => void dispatch(fetchStructuredChatTopics())} />
        ) : (
          <TopicsList topics={topics} handleOnTopicSelect={start} categoryContainerStyle={styles.topic} />
        )}
      </View>
      <AppText
        type="link"
        message={messages.viewPastSessions}
        onPress={openPastSessions}
        style={styles.link}
      />
    </View>
  )
}

/** The page of Coaching that helps at any hour: the troubleshooting chat and the help centre. */
export const CoachingResources = ({ isVisible }: { isVisible: boolean }) => {
  const dispatch = useDispatch()
  const isReversal = isOnReversal(useSelector(selectCurrentPlanDefinitionName))
  useEffect(() => {
    const transaction = startTransaction({ name: TracingTransactionNames.coaching_resources })
    void dispatch(fetchStructuredChatTopicsIfNeeded()).finally(transaction.finish)
  }, [dispatch])

  // The page is created long before it is opened. What could not be loaded then is loaded now.
  useEffect(() => {
    if (isVisible) void dispatch(fetchStructuredChatTopicsIfNeeded())
  }, [dispatch, isVisible])
  return (
    <ScrollView contentContainerStyle={styles.content}>
      <ScreenWidth style={styles.column}>
        {isReversal && <TroubleshootingTopics />}
        <CommonSupportTopics />
      </ScreenWidth>
    </ScrollView>
  )
}
