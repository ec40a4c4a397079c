import { Heading2 } from '@zelto/components/text/textFamily'
import { useMessageText } from '@zelto/components/text/useMessageText'
import { Colors } from '@zelto/theme/colors'
import { messages } from '@zelto/translations/enrollment'
import { type ComponentType, type ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { LabParagraph } from './LabParagraph'
import { LabSupportLink } from './LabSupportLink'

/** A window of the website, which the person can close. */
export type PAModal = ComponentType<{
  isOpen: boolean
  onClose: () => void
  /** What screen readers call the window. */
  accessibilityLabel: string
  children: ReactNode
}>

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
  PAModal: PAModal
  isOpen: boolean
  closeModal: () => void
}

/** For people who find no lab near them. Only for the websites: the app has a screen for it. */
export const LabSupportModal = ({ PAModal: Modal, isOpen, closeModal }: Props) => (
  <Modal
    isOpen={isOpen}
    onClose={closeModal}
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
