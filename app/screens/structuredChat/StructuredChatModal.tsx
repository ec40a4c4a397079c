import { keyboardAvoidViewBehavior } from '@zelto/platform/keyboard'
import { type ScreenProps, useContentTop, useDismissed } from '@zelto/platform/navigation'
import { Sizes } from '@zelto/theme/sizes'
import { messages } from '@zelto/translations/messages'
import { KeyboardAvoidingView, StyleSheet } from 'react-native'
import { useModalScreen } from '../../navigation/screenTracking'
import { closeButton } from '../modals/closeButton'
import { StructuredChat } from './StructuredChat'

const styles = StyleSheet.create({ screen: { flex: 1 } })

interface Props extends ScreenProps {
  /** The code of a flow. The modal starts a conversation on it. */
  topicKey?: string
  /** Called when the modal has been dismissed, however it was closed. */
  onCloseModal?: () => void
}

/** The troubleshooting chat, in which a bot helps the person. Opens above the other screens. */
const StructuredChatModal = ({ componentId, topicKey, onCloseModal }: Props) => {
  useModalScreen(componentId)
  useDismissed(() => onCloseModal?.())
  return (
    <KeyboardAvoidingView
      behavior={keyboardAvoidViewBehavior()}
      // Lets the keyboard cover the button at the bottom, which starts a conversation. The chat has more room that way.
      keyboardVerticalOffset={useContentTop() - Sizes.BTN_HEIGHT}
      style={styles.screen}
    >
      <StructuredChat topicKey={topicKey} />
    </KeyboardAvoidingView>
  )
}
StructuredChatModal.options = {
  topBar: {
    visible: true,
    title: { text: messages.structuredChatTitle },
    leftButtons: [closeButton('structured.chat.dismiss.modal')],
  },
}

export default StructuredChatModal
