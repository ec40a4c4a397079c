/*
 * Connects the phone number in the store to the shared editor. `useProfileEdit` picks a draft or
 * the stored number as the start value, and sends the new one when the person saves.
 */
import { PhoneScreen as Editor } from '@zelto/experiences/profileEdits/PhoneScreen'
import { type ScreenProps } from '@zelto/platform/navigation'
import { messages } from '@zelto/translations/messages'
import { editUserProfilePhone } from '../../actions/profile/editUserProfile'
import { useMainScreen } from '../../navigation/screenTracking'
import { useSelector } from '../../store/hooks'
import { selectUser } from '../../store/slices/user'
import { ProfilePage } from './ProfilePage'
import { useProfileEdit } from './useProfileEdit'

/** The editor for the phone number in the profile. */
const PhoneScreen = ({ componentId }: ScreenProps) => {
  useMainScreen(componentId)
  // A missing number becomes an empty string, because the hook compares and drafts strings or
  // objects, not null.
  const { phone } = useSelector(selectUser)
  return (
    <ProfilePage>
      <Editor {...useProfileEdit({ field: 'phone', storedValue: phone ?? '', edit: editUserProfilePhone })} />
    </ProfilePage>
  )
}
PhoneScreen.options = { topBar: { visible: true, title: { text: messages.patientProfilePhone } } }

export default PhoneScreen
