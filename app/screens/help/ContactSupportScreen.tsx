import { type ScreenProps } from '@zelto/platform/navigation'
import { messages } from '@zelto/translations/messages'
import { useMainScreen } from '../../navigation/screenTracking'
import { ContactSupport } from './ContactSupport'

/** The screen with the form for a message to the support team. */
const ContactSupportScreen = ({ componentId }: ScreenProps) => {
  useMainScreen(componentId)
  return <ContactSupport />
}
ContactSupportScreen.options = {
  topBar: { visible: true, title: { text: messages.patientProfileContactSupport } },
}

export default ContactSupportScreen
