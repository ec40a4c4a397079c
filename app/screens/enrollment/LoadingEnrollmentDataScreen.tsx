import { useEffect } from 'react'
import { LoadedPage } from '../../components/layout/LoadedPage'
import PATabLoadingOverlay from '../../components/notices/PATabLoadingOverlay'
import { selectEnrollmentRoot } from '../../navigation/enrollmentRoot'
import { FULL_LOGGED_IN_EP_ROOT } from '../../navigation/layouts'
import { setRootWithPropsAndUpdateNavigationService } from '../../navigation/setRoot'
import { useLaunchDarklyFlags, type Way } from './useLaunchDarklyFlags'

const layoutFor = ({ isAccelerated = false, isHeldBack }: Way) =>
  isAccelerated && isHeldBack ? FULL_LOGGED_IN_EP_ROOT : selectEnrollmentRoot(isAccelerated)

/** Shown after the login of an applicant, until it is known how the enrollment goes on. */
const LoadingEnrollmentDataScreen = () => {
  const { data: way, ...load } = useLaunchDarklyFlags()
  useEffect(() => {
    if (way && !way.isPatient) void setRootWithPropsAndUpdateNavigationService(layoutFor(way))
  }, [way])
  return <LoadedPage {...load}>{way && <PATabLoadingOverlay />}</LoadedPage>
}
LoadingEnrollmentDataScreen.options = { topBar: { visible: false } }

export default LoadingEnrollmentDataScreen
