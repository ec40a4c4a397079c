import { Heading2 } from '@zelto/components/text/textFamily'
import { useMessageText } from '@zelto/components/text/useMessageText'
import { Colors } from '@zelto/theme/colors'
import { messages } from '@zelto/translations/enrollment'
import { StyleSheet, View } from 'react-native'
import { type PortalModal } from '../PortalModal'
import { LabParagraph } from './LabParagraph'
import { LabSupportLink } from './LabSupportLink'

const styles = StyleSheet.create({
  panel: {
    alignSelf: 'center',
    gap: 16,
    width: '100%',
    maxWidth: 540,
    minHeight: 300,
    paddingVertical: 40,
    paddingHorizontal: 30,
    borderRadius: 20,
    backgroundColor: Colors.white,
  },
})

interface Props {
  /** The modal window of the website. */
  PAModal: PortalModal
  isOpen: boolean
  closeModal: () => void
}

/** Shows whom to contact if there is no lab nearby. Only for websites: the app has a screen of its own for it. */
export const LabSupportModal = ({ PAModal: Modal, isOpen, closeModal }: Props) => (
  <Modal
    isOpen={isOpen}
    requestCloseFn={closeModal}
    accessibilityLabel={useMessageText(messages.contactSupportHeader)}
  >
    <View style={styles.panel}>
      <Heading2 message={messages.contactSupportHeader} />
      <LabParagraph
        message={{ message: messages.questionsLabwork, values: { supportEmailLink: <LabSupportLink /> } }}
      />
    </View>
  </Modal>
)
