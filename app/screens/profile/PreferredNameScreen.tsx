/*
 * Connects the nickname in the store to the shared editor. `useProfileEdit` restores drafts, and
 * refuses a save when the stored nickname has changed to something else since the editor opened.
 */
import { PreferredNameScreen as Editor } from '@zelto/experiences/profileEdits/PreferredNameScreen'
import { type ScreenProps } from '@zelto/platform/navigation'
import { messages } from '@zelto/translations/messages'
import { editUserProfileNickname } from '../../actions/profile/editUserProfile'
import { useMainScreen } from '../../navigation/screenTracking'
import { useSelector } from '../../store/hooks'
import { selectUser } from '../../store/slices/user'
import { ProfilePage } from './ProfilePage'
import { useProfileEdit } from './useProfileEdit'

/** The editor for the name that the patient wants to be called by. */
const PreferredNameScreen = ({ componentId }: ScreenProps) => {
  useMainScreen(componentId)
  // Used as stored, without the `trim` that the row in `MyProfile` applies, so the editor can show
  // spaces that the row doesn't.
  const { nickname } = useSelector(selectUser)
  return (
    <ProfilePage>
      <Editor
        {...useProfileEdit({ field: 'nickname', storedValue: nickname ?? '', edit: editUserProfileNickname })}
      />
    </ProfilePage>
  )
}
PreferredNameScreen.options = {
  topBar: { visible: true, title: { text: messages.patientProfilePreferredName } },
}

export default PreferredNameScreen
