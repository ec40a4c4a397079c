/*
 * Connects the emergency contact in the store to the shared editor. The three stored fields are
 * renamed and gathered into one object, which `useProfileEdit` treats as a single value: name,
 * phone and relationship are drafted, compared and sent together.
 */
import { EmergencyContactScreen as Editor } from '@zelto/experiences/profileEdits/EmergencyContactScreen'
import { type ScreenProps } from '@zelto/platform/navigation'
import { messages } from '@zelto/translations/messages'
import { editUserProfileEmergencyContact } from '../../actions/profile/editUserProfile'
import { useMainScreen } from '../../navigation/screenTracking'
import { useSelector } from '../../store/hooks'
import { selectUser } from '../../store/slices/user'
import { ProfilePage } from './ProfilePage'
import { useProfileEdit } from './useProfileEdit'

/** The editor for the person to call in an emergency. */
const EmergencyContactScreen = ({ componentId }: ScreenProps) => {
  useMainScreen(componentId)
  const { fullName, primaryMobilePhone, relationship } = useSelector(selectUser).emergencyContact ?? {}
  // A profile without a contact gives three empty strings. This object is new in each render,
  // which is fine because `useProfileEdit` compares values with `isDeepEqual`, not by identity.
  const contact = {
    name: fullName ?? '',
    phone: primaryMobilePhone ?? '',
    relationship: relationship ?? '',
  }
  return (
    <ProfilePage>
      <Editor
        {...useProfileEdit({
          field: 'emergencyContact',
          storedValue: contact,
          edit: editUserProfileEmergencyContact,
        })}
      />
    </ProfilePage>
  )
}
EmergencyContactScreen.options = {
  topBar: { visible: true, title: { text: messages.patientProfileContact } },
}

export default EmergencyContactScreen
