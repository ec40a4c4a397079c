import { EnrollmentStatusScreen } from '@zelto/experiences/enrollmentStatus/EnrollmentStatusScreen'
import { type ScreenProps, useCloseScreen } from '@zelto/platform/navigation'
import { useEffect, useEffectEvent } from 'react'
import { ScrollingColumn } from '../../../components/layout/ScrollingColumn'
import PATabLoadingOverlay from '../../../components/notices/PATabLoadingOverlay'
import { replaceEnrollmentStatusWithBasicInformationScreen } from '../../../navigation/enrollmentStack'
import { FULL_LOADING_ENROLLMENT_DATA_ROOT } from '../../../navigation/layouts'
import { useMainScreen } from '../../../navigation/screenTracking'
import { setRootWithPropsAndUpdateNavigationService as replaceAllScreens } from '../../../navigation/setRoot'
import { useDispatch, useSelector } from '../../../store/hooks'
import { selectEnrollmentData } from '../../../store/slices/enrollment'
import { useComeback } from '../../today/useComeback'
import { nextStep } from '../nextStep'
import { refreshStatuses } from '../refreshStatuses'
import { statusPageProps } from './statusPageProps'

/**
 * Tells an applicant why their enrollment can't go on, for example because they are on the waitlist. The screen closes by itself
 * once the reason is gone.
 */
const EnrollmentStatus = ({ componentId }: ScreenProps) => {
  useMainScreen(componentId)
  const dispatch = useDispatch()
  const data = useSelector(selectEnrollmentData)
  // The applicant may have corrected their answers on another device.
  useComeback(() => void dispatch(refreshStatuses('EnrollmentStatus')))

  // A logout clears the records (`data.user` is null then), and the login screen replaces this one.
  const isLoggedIn = !!data.user
  const isOutdated = isLoggedIn && nextStep(data) !== 'status'
  // Below this screen is `EnrollmentScreen`. Once it comes into view, it opens the applicant's next step.
  const close = useEffectEvent(useCloseScreen())
  useEffect(() => {
    if (isOutdated) close()
  }, [isOutdated])

  if (isOutdated) return <PATabLoadingOverlay />
  return (
    <ScrollingColumn isCentred>
      <EnrollmentStatusScreen
        {...statusPageProps(data)}
        // "Edit application"
        onInfoCalloutButtonPress={() => void replaceEnrollmentStatusWithBasicInformationScreen()}
        // Applicants whose health plan doesn't cover them may continue. The loading screen then opens the tabs.
        onContinueButtonPress={() => void replaceAllScreens(FULL_LOADING_ENROLLMENT_DATA_ROOT)}
      />
    </ScrollingColumn>
  )
}
EnrollmentStatus.options = { topBar: { visible: false } }

export default EnrollmentStatus
