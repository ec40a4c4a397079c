import { PersonalNoteInfo } from '@zelto/experiences/notes/PersonalNoteInfo'
import { dismissModal, type Options, type ScreenProps } from '@zelto/platform/navigation'
import { Colors } from '@zelto/theme/colors'
import { FontIcon } from '@zelto/theme/FontIcon'
import { FontSize } from '@zelto/theme/fonts'
import { messages } from '@zelto/translations/messages'
import { ScrollView } from 'react-native'
import { ClickableElement } from '../../../analytics/elements'
import { getCommonProperties, logClickEvent } from '../../../analytics/events'
import { ContentColumn } from '../../../components/layout/ContentColumn'
import { GENERIC_BUTTON } from '../../../navigation/screenIds'
import { useModalScreen } from '../../../navigation/screenTracking'
import { viewNotes } from './viewNotes'

/** Explains personal notes. */
const PersonalNoteInfoModal = ({ componentId }: ScreenProps) => {
  useModalScreen(componentId)
  const view = () => {
    logClickEvent(ClickableElement.ViewDailyHistoryButton, getCommonProperties(componentId))
    // The router closes the modal on the way.
    viewNotes()
  }
  // With `tabIndex` the keyboard can scroll it.
  return (
    <ScrollView tabIndex={0}>
      <ContentColumn>
        <PersonalNoteInfo navigateToHistory={view} />
      </ContentColumn>
    </ScrollView>
  )
}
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
