import { NameScreen as Editor } from '@zelto/experiences/profileEdits/NameScreen'
import { type ScreenProps } from '@zelto/platform/navigation'
import { messages } from '@zelto/translations/messages'
import { navigateToContactSupportScreen } from '../../navigation/screens'
import { useMainScreen } from '../../navigation/screenTracking'
import { useSelector } from '../../store/hooks'
import { selectUser } from '../../store/slices/user'
import { ProfilePage } from './ProfilePage'

/** Shows the patient's full name. Only the support team can change it, so the button opens the form for a message to them. */
const NameScreen = ({ componentId }: ScreenProps) => {
  useMainScreen(componentId)
  const { fullName } = useSelector(selectUser)
  return (
    <ProfilePage>
      <Editor value={fullName ?? ''} changeValue={() => void navigateToContactSupportScreen()} />
    </ProfilePage>
  )
}
NameScreen.options = { topBar: { visible: true, title: { text: messages.patientProfileName } } }

export default NameScreen
