import { EmailScreen as Editor } from '@zelto/experiences/profileEdits/EmailScreen'
import { type ScreenProps } from '@zelto/platform/navigation'
import { messages } from '@zelto/translations/messages'
import { navigateToContactSupportScreen } from '../../navigation/screens'
import { useMainScreen } from '../../navigation/screenTracking'
import { useSelector } from '../../store/hooks'
import { selectUser } from '../../store/slices/user'
import { ProfilePage } from './ProfilePage'

/**
 * Shows the patient's e-mail address. Only the support team can change it, so the button opens the form for a message to them.
 */
const EmailScreen = ({ componentId }: ScreenProps) => {
  useMainScreen(componentId)
  const { email } = useSelector(selectUser)
  return (
    <ProfilePage>
      <Editor value={email ?? ''} changeValue={() => void navigateToContactSupportScreen()} />
    </ProfilePage>
  )
}
EmailScreen.options = { topBar: { visible: true, title: { text: messages.patientProfileEmail } } }

export default EmailScreen
