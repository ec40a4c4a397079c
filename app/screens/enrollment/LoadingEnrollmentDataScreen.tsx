import { messages } from '@zelto/translations/messages'
import { useLoad } from '@zelto/ui-kit/hooks/useLoad'
import { useEffect, useEffectEvent } from 'react'
import { becomePatient } from '../../actions/profile/becomePatient'
import { logout } from '../../actions/session/logout'
import AppButton from '../../components/buttons/AppButton'
import ErrorOverlay from '../../components/notices/ErrorOverlay'
import PATabLoadingOverlay from '../../components/notices/PATabLoadingOverlay'
import { selectEnrollmentRoot } from '../../navigation/enrollmentRoot'
import { FULL_LOGGED_IN_EP_ROOT } from '../../navigation/layouts'
import { setRootWithPropsAndUpdateNavigationService } from '../../navigation/setRoot'
import { useDispatch } from '../../store/hooks'
import { type Destination, findDestination } from './findDestination'

/** The screens of each destination. `becomePatient` opens those of patients. */
const ROOTS = {
  tabs: selectEnrollmentRoot(true),
  firstSteps: FULL_LOGGED_IN_EP_ROOT,
  website: selectEnrollmentRoot(false),
}

/**
 * Finds out which screens the applicant gets, and opens them. Named after the flag service ("LaunchDarkly"), because one of its
 * flags decides between the app and the website.
 */
const useLaunchDarklyFlags = () => {
  const dispatch = useDispatch()
  const { data: destination, hasFailed, tryAgain } = useLoad(() => dispatch(findDestination()))
  const open = useEffectEvent((found: Destination) => {
    if (found === 'patientScreens') void dispatch(becomePatient())
    else void setRootWithPropsAndUpdateNavigationService(ROOTS[found])
  })
  useEffect(() => {
    if (destination) open(destination)
  }, [destination])
  return { hasFailed, tryAgain }
}

/** A spinner for applicants who have just logged in, until the app knows which screens they get. */
const LoadingEnrollmentDataScreen = () => {
  const dispatch = useDispatch()
  const { hasFailed, tryAgain } = useLaunchDarklyFlags()
  if (!hasFailed) return <PATabLoadingOverlay />
  return (
    <ErrorOverlay onRefresh={tryAgain}>
      {/* With a saved login, the next start of the app may fail here again. This is the only way to log out then. */}
      <AppButton type="secondary" labelMessage={messages.logOut} onPress={() => void dispatch(logout())} />
    </ErrorOverlay>
  )
}
LoadingEnrollmentDataScreen.options = { topBar: { visible: false } }

export default LoadingEnrollmentDataScreen
