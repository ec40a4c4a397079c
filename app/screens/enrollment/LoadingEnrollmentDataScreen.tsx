import { useEffect } from 'react'
import { LoadedPage } from '../../components/layout/LoadedPage'
import PATabLoadingOverlay from '../../components/notices/PATabLoadingOverlay'
import { selectEnrollmentRoot } from '../../navigation/enrollmentRoot'
import { FULL_LOADING_USER_DATA_ROOT, FULL_LOGGED_IN_EP_ROOT } from '../../navigation/layouts'
import { setRootWithPropsAndUpdateNavigationService } from '../../navigation/setRoot'
import { useLaunchDarklyFlags, type Way } from './useLaunchDarklyFlags'

const layoutFor = ({ isPatient, isAccelerated = false, isHeldBack }: Way) => {
  if (isPatient) return FULL_LOADING_USER_DATA_ROOT
  return isAccelerated && isHeldBack ? FULL_LOGGED_IN_EP_ROOT : selectEnrollmentRoot(isAccelerated)
}

/** Shown after the login of an applicant, until it is known how the enrollment goes on. */
const LoadingEnrollmentDataScreen = () => {
  const { data: way, ...load } = useLaunchDarklyFlags()
  useEffect(() => {
    if (way) void setRootWithPropsAndUpdateNavigationService(layoutFor(way))
  }, [way])
  return <LoadedPage {...load}>{way && <PATabLoadingOverlay />}</LoadedPage>
}
LoadingEnrollmentDataScreen.options = { topBar: { visible: false } }

export default LoadingEnrollmentDataScreen
