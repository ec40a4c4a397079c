/*
 * Shows the explanation of personal notes in a scrollable modal. There are two ways out: the close
 * button in the top bar, which is described in the static `options`, and the button in the
 * content, which leads on to the history.
 */
import { PersonalNoteInfo } from '@zelto/experiences/notes/PersonalNoteInfo'
import { dismissModal, type Options, type ScreenProps } from '@zelto/platform/navigation'
import { Colors } from '@zelto/theme/colors'
import { FontIcon } from '@zelto/theme/FontIcon'
import { FontSize } from '@zelto/theme/fonts'
import { messages } from '@zelto/translations/messages'
import { ScrollView, StyleSheet } from 'react-native'
import { ClickableElement } from '../../../analytics/elements'
import { getCommonProperties, logClickEvent } from '../../../analytics/events'
import { MAX_CONTENT_WIDTH } from '../../../components/layout/ScreenWidth'
import { GENERIC_BUTTON } from '../../../navigation/screenIds'
import { navigateToDailyHistory } from '../../../navigation/screens'
import { useModalScreen } from '../../../navigation/screenTracking'

/**
 * Fills a narrow screen, and stays a centered column on one wider than `MAX_CONTENT_WIDTH`.
 */
const styles = StyleSheet.create({
  column: { width: '100%', maxWidth: MAX_CONTENT_WIDTH, alignSelf: 'center' },
})

/** A modal that explains what personal notes are for, with a button that opens the history. */
const PersonalNoteInfoModal = ({ componentId }: ScreenProps) => {
  useModalScreen(componentId)
  // Logs the click, opens the history and then closes the modal, without waiting for the dismissal
  // to end.
  const openHistory = () => {
    logClickEvent(ClickableElement.ViewDailyHistoryButton, getCommonProperties(componentId))
    navigateToDailyHistory()
    void dismissModal(componentId)
  }
  // The `tabIndex` lets people scroll by the keyboard.
  return (
    <ScrollView tabIndex={0} contentContainerStyle={styles.column}>
      <PersonalNoteInfo navigateToHistory={openHistory} />
    </ScrollView>
  )
}
// These options are made once, outside the component, where there is no `componentId`. So
// `onPress` is `dismissModal` itself, and the modal it closes depends on the argument that the
// button calls it with.
PersonalNoteInfoModal.options = {
  topBar: {
    visible: true,
    title: { text: messages.noteInfoModalHeader, fontSize: FontSize[7] },
    rightButtons: [
      {
        id: 'close-personal-notes-info-modal-button',
        component: {
          name: GENERIC_BUTTON,
          passProps: {
            labelMessage: messages.close,
            onPress: dismissModal,
            children: <FontIcon name="icon-close" size={14} color={Colors.carbonGray900} />,
          },
        },
      },
    ],
  },
} satisfies Options

export default PersonalNoteInfoModal
