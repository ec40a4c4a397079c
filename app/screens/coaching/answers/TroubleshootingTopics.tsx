/*
 * Offers two ways into the troubleshooting chat, which opens as a modal: choosing a flow, which
 * also starts a conversation about it, or the link to past sessions, which only opens the modal.
 * The topics, their loading state and their error come from the store. The first load isn't
 * started here but by the page around this section; only the button for another try requests the
 * topics from here.
 */
import { AppText } from '@zelto/theme/AppText'
import { CenteredActivityIndicator } from '@zelto/theme/CenteredActivityIndicator'
import { Space } from '@zelto/theme/space'
import { Theme } from '@zelto/theme/theme'
import { messages } from '@zelto/translations/messages'
import { StyleSheet, View } from 'react-native'
import { fetchStructuredChatTopics } from '../../../actions/structuredChat/fetchStructuredChatTopics'
import { startStructuredChatConversation } from '../../../actions/structuredChat/startStructuredChatConversation'
import { ClickableElement } from '../../../analytics/elements'
import { getCommonProperties, logClickEvent } from '../../../analytics/events'
import { SectionNotLoaded } from '../../../components/notices/SectionNotLoaded'
import { navigateToStructuredChatModal } from '../../../navigation/modals'
import { COACHING_SCREEN_ID } from '../../../navigation/screenIds'
import { useDispatch, useSelector } from '../../../store/hooks'
import {
  selectStructuredChatIsFetchingTopics,
  selectStructuredChatTopics,
  selectStructuredChatTopicsError,
} from '../../../store/slices/structuredChat'
import { TopicsList } from './TopicsList'

const styles = StyleSheet.create({
  section: { gap: Space[4] },
  topics: { borderTopWidth: 1, borderTopColor: Theme.borderLight },
  loading: { height: 100 },
  topic: { paddingHorizontal: 0 },
  link: { alignSelf: 'flex-start', paddingVertical: Space[3] },
})

/**
 * Used by both ways into the chat, so closing the modal is logged the same way for either.
 */
const openTroubleshootingChat = () =>
  void navigateToStructuredChatModal({
    onCloseModal: () =>
      logClickEvent(ClickableElement.StructuredChatModalCloseButton, getCommonProperties(COACHING_SCREEN_ID)),
  })

/**
 * Starts no conversation, so the modal opens with whatever the store already holds.
 */
const openPastConversations = () => {
  logClickEvent(ClickableElement.ViewPastSessions, getCommonProperties(COACHING_SCREEN_ID, 'structured_chat'))
  openTroubleshootingChat()
}

/** The topics, or that they are loading, or why they couldn't be loaded. */
const Topics = () => {
  const dispatch = useDispatch()
  const topics = useSelector(selectStructuredChatTopics)
  const isFetching = useSelector(selectStructuredChatIsFetchingTopics)
  const error = useSelector(selectStructuredChatTopicsError)

  // The request isn't awaited: the modal opens at once, while the conversation may still be
  // starting. The flow's code goes to the server as the topic and to analytics as the label.
  const startConversation = (flowCode: string) => {
    void dispatch(startStructuredChatConversation(flowCode))
    openTroubleshootingChat()
    logClickEvent(ClickableElement.SelectNewTopic, {
      ...getCommonProperties(COACHING_SCREEN_ID, 'structured_chat'),
      label: flowCode,
    })
  }

  // Checked before the error, so that another try shows the spinner even if the last error is
  // still in the store. It also takes the place of `TopicsList`, which loses its open topic when
  // it unmounts.
  if (isFetching)
    return (
      <View style={styles.loading}>
        <CenteredActivityIndicator size="large" />
      </View>
    )
  // The error is itself the text to show. The button uses the plain fetch, not the `IfNeeded`
  // variant with which the page loads the topics.
  if (error)
    return <SectionNotLoaded title={error} tryAgain={() => void dispatch(fetchStructuredChatTopics())} />
  // Topics are null if nothing has been loaded and no load is running; `TopicsList` then renders
  // nothing.
  return (
    <TopicsList
      topics={topics}
      handleOnTopicSelect={startConversation}
      categoryContainerStyle={styles.topic}
    />
  )
}

/** Lets the person choose a topic on which the troubleshooting chat starts, or open the chat to read earlier conversations. */
export const TroubleshootingTopics = () => (
  <View style={styles.section}>
    <AppText type="h3" message={messages.quickAnswers} />
    <AppText message={messages.quickAnswersIntroduction} />
    <View style={styles.topics}>
      <Topics />
    </View>
    <AppText
      type="link"
      message={messages.viewPastSessions}
      onPress={openPastConversations}
      style={styles.link}
    />
  </View>
)
