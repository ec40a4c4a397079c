/*
 * Joins two sources for the shared editor: the stored time zone with its save logic, and the list
 * of labeled zones, which has to be loaded first. `LoadedPage` gets the state of that load, and
 * the editor appears only once the zones are there.
 */
import { loadLabeledZones } from '@zelto/experiences/profileEdits/labeledZones'
import { TimeZoneScreen as Editor } from '@zelto/experiences/profileEdits/TimeZoneScreen'
import { type ScreenProps } from '@zelto/platform/navigation'
import { messages } from '@zelto/translations/messages'
import { useLoad } from '@zelto/ui-kit/hooks/useLoad'
import { editUserProfileTimezone } from '../../actions/profile/editUserProfile'
import { LoadedPage } from '../../components/layout/LoadedPage'
import { useMainScreen } from '../../navigation/screenTracking'
import { useSelector } from '../../store/hooks'
import { selectUser } from '../../store/slices/user'
import { ProfilePage } from './ProfilePage'
import { useProfileEdit } from './useProfileEdit'

/** The editor for the time zone in the profile. */
const TimeZoneScreen = ({ componentId }: ScreenProps) => {
  useMainScreen(componentId)
  const { timezone } = useSelector(selectUser)
  const { data: zones, ...load } = useLoad(loadLabeledZones)
  // Called before the zones exist, because hooks must run in each render. The initial value is
  // thus taken when the screen opens, not when the list arrives.
  const edit = useProfileEdit({
    field: 'timezone',
    storedValue: timezone ?? '',
    edit: editUserProfileTimezone,
  })
  return (
    <LoadedPage {...load}>
      {zones && (
        <ProfilePage>
          <Editor {...edit} zones={zones} />
        </ProfilePage>
      )}
    </LoadedPage>
  )
}
TimeZoneScreen.options = { topBar: { visible: true, title: { text: messages.patientProfileTimeZone } } }

export default TimeZoneScreen
