import { messages } from '@zelto/translations/messages'
import { useEffect } from 'react'
import { logout } from '../../actions/session/logout'
import AppButton from '../../components/buttons/AppButton'
import { LoadedPage } from '../../components/layout/LoadedPage'
import ErrorOverlay from '../../components/notices/ErrorOverlay'
import PATabLoadingOverlay from '../../components/notices/PATabLoadingOverlay'
import { selectEnrollmentRoot } from '../../navigation/enrollmentRoot'
import { FULL_LOGGED_IN_EP_ROOT } from '../../navigation/layouts'
import { setRootWithPropsAndUpdateNavigationService } from '../../navigation/setRoot'
import { useDispatch } from '../../store/hooks'
import { useLaunchDarklyFlags, type Way } from './useLaunchDarklyFlags'

const layoutFor = ({ isAccelerated = false, isHeldBack }: Way) =>
  isAccelerated && isHeldBack ? FULL_LOGGED_IN_EP_ROOT : selectEnrollmentRoot(isAccelerated)

/** Shown after the login of an applicant, until it is known how the enrollment goes on. */
const LoadingEnrollmentDataScreen = () => {
  const dispatch = useDispatch()
  const { data: way, ...load } = useLaunchDarklyFlags()
  useEffect(() => {
    if (way && !way.isPatient) void setRootWithPropsAndUpdateNavigationService(layoutFor(way))
  }, [way])
  if (load.hasFailed)
    return (
      <ErrorOverlay onRefresh={load.tryAgain}>
        {/* With a saved login the next start may end here again. */}
        <AppButton type="secondary" labelMessage={messages.logOut} onPress={() => void dispatch(logout())} />
      </ErrorOverlay>
    )
  return <LoadedPage {...load}>{way && <PATabLoadingOverlay />}</LoadedPage>
}
LoadingEnrollmentDataScreen.options = { topBar: { visible: false } }

export default LoadingEnrollmentDataScreen
