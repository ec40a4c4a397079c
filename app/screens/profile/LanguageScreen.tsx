/*
 * Connects the preferred language in the store to the shared editor. `useProfileEdit` supplies the
 * value, the draft handling and the save. A language code that the editor reports as unsupported
 * goes to the crash reporter as an info message and changes nothing in the profile.
 */
import { LanguageScreen as Editor } from '@zelto/experiences/profileEdits/LanguageScreen'
import { captureMessage } from '@zelto/platform/crashReporter'
import { type ScreenProps } from '@zelto/platform/navigation'
import { messages } from '@zelto/translations/messages'
import { editUserProfileLanguage } from '../../actions/profile/editUserProfile'
import { useMainScreen } from '../../navigation/screenTracking'
import { useSelector } from '../../store/hooks'
import { selectPreferredLanguage } from '../../store/slices/user'
import { ProfilePage } from './ProfilePage'
import { useProfileEdit } from './useProfileEdit'

/** The editor for the language of the app and of what the back end writes. */
const LanguageScreen = ({ componentId }: ScreenProps) => {
  useMainScreen(componentId)
  // Passed on without a fallback, unlike the nullable fields in the other editors: the value of
  // `useProfileEdit` must be a string or an object.
  const language = useSelector(selectPreferredLanguage)
  return (
    <ProfilePage>
      <Editor
        {...useProfileEdit({
          field: 'preferredLanguage',
          storedValue: language,
          edit: editUserProfileLanguage,
        })}
        onUnsupportedLanguage={code => captureMessage(`unsupported language: ${code}`, { level: 'info' })}
      />
    </ProfilePage>
  )
}
LanguageScreen.options = { topBar: { visible: true, title: { text: messages.patientProfileLanguage } } }

export default LanguageScreen
