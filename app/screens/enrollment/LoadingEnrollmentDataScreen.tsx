import { messages } from '@zelto/translations/messages'
import { useEffect } from 'react'
import { logout } from '../../actions/session/logout'
import AppButton from '../../components/buttons/AppButton'
import ErrorOverlay from '../../components/notices/ErrorOverlay'
import PATabLoadingOverlay from '../../components/notices/PATabLoadingOverlay'
import { selectEnrollmentRoot } from '../../navigation/enrollmentRoot'
import { FULL_LOGGED_IN_EP_ROOT } from '../../navigation/layouts'
import { setRootWithPropsAndUpdateNavigationService } from '../../navigation/setRoot'
import { useDispatch } from '../../store/hooks'
import { useLaunchDarklyFlags } from './useLaunchDarklyFlags'

const ROOTS = {
  tabs: selectEnrollmentRoot(true),
  firstSteps: FULL_LOGGED_IN_EP_ROOT,
  website: selectEnrollmentRoot(false),
}

/** A spinner for applicants who have just logged in, until the app knows which screens they get. */
const LoadingEnrollmentDataScreen = () => {
  const dispatch = useDispatch()
  const { data: destination, hasFailed, tryAgain } = useLaunchDarklyFlags()
  useEffect(() => {
    // `useLaunchDarklyFlags` itself opens the screens of patients.
    if (!destination || destination === 'patientScreens') return
    void setRootWithPropsAndUpdateNavigationService(ROOTS[destination])
  }, [destination])

  if (hasFailed)
    return (
      <ErrorOverlay onRefresh={tryAgain}>
        {/* With a saved login, the next start of the app may fail here again. This is the only way to log out then. */}
        <AppButton type="secondary" labelMessage={messages.logOut} onPress={() => void dispatch(logout())} />
      </ErrorOverlay>
    )
  return <PATabLoadingOverlay />
}
LoadingEnrollmentDataScreen.options = { topBar: { visible: false } }

export default LoadingEnrollmentDataScreen
