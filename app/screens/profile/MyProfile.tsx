import { languageName } from '@zelto/experiences/profile/languages'
import { PatientProfileMenu } from '@zelto/experiences/profile/PatientProfileMenu'
import { loadLabeledZones } from '@zelto/experiences/profileEdits/labeledZones'
import { whenIdle } from '@zelto/platform/idle'
import { noop } from '@zelto/utils/noop'
import { useEffect, useEffectEvent, useState } from 'react'
import { getUserProfile } from '../../actions/profile/getUserProfile'
import { retryPhotoUpload } from '../../actions/profile/uploadUserProfilePhoto'
import { verifyPhoneToken } from '../../actions/profile/verifyPhoneToken'
import PATabLoadingOverlay from '../../components/notices/PATabLoadingOverlay'
import { pictureSource } from '../../components/pictures/pictureSource'
import {
  navigateToEmail,
  navigateToEmergencyContact,
  navigateToLanguage,
  navigateToName,
  navigateToPersonalGoal,
  navigateToPhone,
  navigateToPreferredname,
  navigateToTimeZone,
} from '../../navigation/profileStack'
import { useDispatch, useSelector } from '../../store/hooks'
import { selectAuthToken } from '../../store/slices/auth'
import { selectUser } from '../../store/slices/user'
import { ProfilePage } from './ProfilePage'
import { useChangePhoto } from './useChangePhoto'

/**
 * The functions that open the editors, by the keys of the rows. The keys are in lower case, because links write them in any
 * case.
 */
const EDITORS = new Map([
  ['name', navigateToName],
  ['personalgoal', navigateToPersonalGoal],
  ['phonenumber', navigateToPhone],
  ['email', navigateToEmail],
  ['emergencycontact', navigateToEmergencyContact],
  ['primarylanguage', navigateToLanguage],
  ['preferredname', navigateToPreferredname],
  ['timezone', navigateToTimeZone],
])

interface Props {
  /** The token in a link that confirms a new phone number. */
  token?: string
  /** The key of the row whose editor opens at once, if a link names one. */
  defaultMenuItem?: string
}

/** The profile of the patient who is logged in. Each row opens an editor. */
export const MyProfile = ({ token, defaultMenuItem = '' }: Props) => {
  const dispatch = useDispatch()
  const authToken = useSelector(selectAuthToken)
  const user = useSelector(selectUser)
  const picture = user.photoUrl ? pictureSource(user.photoUrl, authToken) : undefined
  /** True once the load of the profile has ended. If it has failed, the profile from the store is shown. */
  const [isLoaded, setLoaded] = useState(false)

  const changePhoto = useChangePhoto()
  /** Does nothing for an unknown key, which may come from a link. */
  const openItem = (key: string) => {
    const item = key.toLowerCase()
    if (item === 'profilepicture') changePhoto()
    else void EDITORS.get(item)?.()
  }
  // Only for the link that has opened the screen. Each link opens a new one.
  const openDefaultItem = useEffectEvent(() => openItem(defaultMenuItem))

  useEffect(() => {
    if (token) void dispatch(verifyPhoneToken(token))
  }, [dispatch, token])
  useEffect(() => {
    openDefaultItem()
    void dispatch(retryPhotoUpload())
    void dispatch(getUserProfile()).then(() => setLoaded(true))
    // So that the editor of the time zone opens at once. If this fails, it tries again.
    void whenIdle().then(loadLabeledZones).catch(noop)
  }, [dispatch])

  if (!isLoaded) return <PATabLoadingOverlay />
  return (
    <ProfilePage>
      <PatientProfileMenu
        spanishLanguageEnabled
        name={user.fullName ?? undefined}
        preferredName={user.nickname?.trim()}
        email={user.email ?? undefined}
        personalGoal={user.goal ?? undefined}
        emergencyContact={user.emergencyContact?.fullName ?? undefined}
        phoneNumber={user.phone ?? undefined}
        primaryLanguage={languageName(user.preferredLanguage)}
        timeZone={user.timezone ?? undefined}
        days={user.daysOnZelto?.toString()}
        profilePicture={picture?.uri}
        authToken={picture?.headers?.Authorization}
        onSelectMenuItem={openItem}
      />
    </ProfilePage>
  )
}
