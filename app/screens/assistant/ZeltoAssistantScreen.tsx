import { trackClickedAssistantBarClear } from '@zelto/components/analytics/assistantEvents'
import { ZeltoAssistantContent } from '@zelto/experiences/assistant/ZeltoAssistantContent'
import { captureException } from '@zelto/platform/crashReporter'
import { type ScreenProps, useCloseScreen } from '@zelto/platform/navigation'
import { messages } from '@zelto/translations/messages'
import { type ContentType } from '@zelto/wire/collections'
import { useEffect, useEffectEvent } from 'react'
import { StyleSheet } from 'react-native'
import { ScreenWidth } from '../../components/layout/ScreenWidth'
import { analyticsClient } from '../../context/analyticsClient'
import { useFlags } from '../../flags/useFlags'
import { navigateTo } from '../../navigation/router'
import {
  CHAT_SCREEN_ID,
  CONTACT_SUPPORT_SCREEN_ID,
  SEARCH_BAR_BACK_BUTTON_ID,
  SEARCH_BAR_BACK_BUTTON_NAME,
  ZELTO_ASSISTANT_SEARCHBAR,
} from '../../navigation/screenIds'
import { useMainScreen } from '../../navigation/screenTracking'
import { clientStoreMobile } from '../../storage/clientStoreMobile'
import { setZeltoAssistantSearchTerm } from '../../store/creators/appState'
import { setAssistantChatMessageId } from '../../store/creators/chat'
import { useDispatch, useSelector } from '../../store/hooks'
import {
  selectZeltoAssistantParentTabName,
  selectZeltoAssistantSearchTerm,
} from '../../store/slices/appState'
import { openContent } from '../content/openContent'

const styles = StyleSheet.create({ column: { flex: 1, alignSelf: 'center' } })

const FLAGS = {
  cardFeedbackEnabled: ['assistant_card_feedback', 'getBooleanFlag'],
  includesComment: ['assistant_community_comments', 'getBooleanFlag'],
  chatMessagesEnabled: ['assistant_chat_messages', 'getBooleanFlag'],
} as const

const clientStore = clientStoreMobile()

interface Props extends ScreenProps {
  /**
   * When the person has last pressed the search key, as the search bar reports it. A new time repeats a search that has failed.
   */
  submittedAt?: number
}

/**
 * The assistant, which searches articles, recipes, posts of the community and the patient's chat messages. The search bar is a
 * component of its own, in the top bar (`ZeltoAssistantSearchBar`). Both share the search term through the store.
 */
const ZeltoAssistantScreen = ({ componentId, submittedAt }: Props) => {
  useMainScreen(componentId)
  const dispatch = useDispatch()
  const closeScreen = useCloseScreen()
  const tab = useSelector(selectZeltoAssistantParentTabName)
  const { includesComment, cardFeedbackEnabled, chatMessagesEnabled } = useFlags(FLAGS).flags

  // Closing the screen clears the search term. Analytics reports that like a press on the clear button of the search bar.
  const clearSearch = useEffectEvent(() => {
    dispatch(setZeltoAssistantSearchTerm(''))
    trackClickedAssistantBarClear({ analyticsClient, activeTab: tab })
  })
  useEffect(() => () => clearSearch(), [])

  const openChat = () => {
    navigateTo({ id: CHAT_SCREEN_ID })
    closeScreen()
  }
  const openChatMessage = (messageId: string) => {
    // The chat reads the id from the store, and then loads the messages around this one.
    dispatch(setAssistantChatMessageId(Number(messageId)))
    openChat()
  }
  const openResult = (id: string, type?: ContentType, title?: string) => {
    if (type === 'chatMessage') openChatMessage(id)
    else openContent(id, type, title, { includesComment })
  }
  return (
    <ScreenWidth style={styles.column}>
      <ZeltoAssistantContent
        cardFeedbackEnabled={cardFeedbackEnabled}
        chatMessagesEnabled={chatMessagesEnabled}
        searchTerm={useSelector(selectZeltoAssistantSearchTerm)}
        submittedAt={submittedAt}
        handleSearch={term => dispatch(setZeltoAssistantSearchTerm(term))}
        handleOpenContent={openResult}
        parentComponentName={tab}
        zeltoClientStore={clientStore}
        captureException={captureException}
        onHandleMessageCareTeam={openChat}
        onHandleSupportRequest={() => navigateTo({ id: CONTACT_SUPPORT_SCREEN_ID })}
      />
    </ScreenWidth>
  )
}
ZeltoAssistantScreen.options = {
  topBar: {
    visible: true,
    title: { text: messages.searchZelto, component: { name: ZELTO_ASSISTANT_SEARCHBAR } },
    leftButtons: [{ id: SEARCH_BAR_BACK_BUTTON_ID, component: { name: SEARCH_BAR_BACK_BUTTON_NAME } }],
  },
  bottomTabs: { visible: false },
}

export default ZeltoAssistantScreen
