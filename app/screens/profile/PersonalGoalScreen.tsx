/*
 * Connects the goal in the store to the shared editor through `useProfileEdit`. The hook blocks
 * "Save" while `isUpdatingGoal` is set, as it does for other updates of the profile.
 */
import { PersonalGoalScreen as Editor } from '@zelto/experiences/profileEdits/PersonalGoalScreen'
import { type ScreenProps } from '@zelto/platform/navigation'
import { messages } from '@zelto/translations/messages'
import { editUserProfileGoal } from '../../actions/profile/editUserProfile'
import { useMainScreen } from '../../navigation/screenTracking'
import { useSelector } from '../../store/hooks'
import { selectUser } from '../../store/slices/user'
import { ProfilePage } from './ProfilePage'
import { useProfileEdit } from './useProfileEdit'

/** The editor for the goal that the patient has set themselves. */
const PersonalGoalScreen = ({ componentId }: ScreenProps) => {
  useMainScreen(componentId)
  // The store calls it `goal`, but the hook's `field` is `personalGoal`, so drafts are named
  // "personalGoal typed" and "personalGoal unsaved".
  const { goal } = useSelector(selectUser)
  return (
    <ProfilePage>
      <Editor
        {...useProfileEdit({ field: 'personalGoal', storedValue: goal ?? '', edit: editUserProfileGoal })}
      />
    </ProfilePage>
  )
}
PersonalGoalScreen.options = { topBar: { visible: true, title: { text: messages.patientProfileGoal } } }

export default PersonalGoalScreen
