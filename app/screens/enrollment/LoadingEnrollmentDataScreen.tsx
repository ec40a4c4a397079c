import { useEffect } from 'react'
import { LoadedPage } from '../../components/layout/LoadedPage'
import PATabLoadingOverlay from '../../components/notices/PATabLoadingOverlay'
import { selectEnrollmentRoot } from '../../navigation/enrollmentRoot'
import { FULL_LOGGED_IN_EP_ROOT } from '../../navigation/layouts'
import { setRootWithPropsAndUpdateNavigationService } from '../../navigation/setRoot'
import { useLaunchDarklyFlags } from './useLaunchDarklyFlags'

/** Shown after the login of an applicant, until it is known how the enrollment goes on. */
const LoadingEnrollmentDataScreen = () => {
  const { data: way, ...load } = useLaunchDarklyFlags()
  useEffect(() => {
    if (!way) return
    const layout =
      way.isAccelerated && way.isHeldBack ? FULL_LOGGED_IN_EP_ROOT : selectEnrollmentRoot(way.isAccelerated)
    void setRootWithPropsAndUpdateNavigationService(layout)
  }, [way])
  return <LoadedPage {...load}>{way && <PATabLoadingOverlay />}</LoadedPage>
}
LoadingEnrollmentDataScreen.options = { topBar: { visible: false } }

export default LoadingEnrollmentDataScreen
