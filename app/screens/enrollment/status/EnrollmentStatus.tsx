import { EnrollmentStatusScreen } from '@zelto/experiences/enrollmentStatus/EnrollmentStatusScreen'
import { type ScreenProps, useCloseScreen } from '@zelto/platform/navigation'
import { useEffect, useEffectEvent } from 'react'
import { ScrollingColumn } from '../../../components/layout/ScrollingColumn'
import PATabLoadingOverlay from '../../../components/notices/PATabLoadingOverlay'
import { replaceEnrollmentStatusWithBasicInformationScreen } from '../../../navigation/enrollmentStack'
import { FULL_LOADING_ENROLLMENT_DATA_ROOT } from '../../../navigation/layouts'
import { useMainScreen } from '../../../navigation/screenTracking'
import { setRootWithPropsAndUpdateNavigationService } from '../../../navigation/setRoot'
import { useDispatch, useSelector } from '../../../store/hooks'
import { selectEnrollmentData } from '../../../store/slices/enrollment'
import { useComeback } from '../../today/useComeback'
import { nextStep } from '../nextStep'
import { refreshStatuses } from '../refreshStatuses'
import { statusPageProps } from './statusPageProps'

const EnrollmentStatus = ({ componentId }: ScreenProps) => {
  useMainScreen(componentId)
  const dispatch = useDispatch()
  const data = useSelector(selectEnrollmentData)
  // Another device may have corrected what kept the applicant from going on.
  useComeback(() => void dispatch(refreshStatuses('EnrollmentStatus')))
  // After a logout nothing is known of them.
  const isOver = !!data.user && nextStep(data) !== 'status'
  // The screen below opens the next step.
  const goOn = useEffectEvent(useCloseScreen())
  useEffect(() => {
    if (isOver) goOn()
  }, [isOver])

  if (isOver) return <PATabLoadingOverlay />
  return (
    <ScrollingColumn>
      <EnrollmentStatusScreen
        {...statusPageProps(data)}
        onInfoCalloutButtonPress={() => void replaceEnrollmentStatusWithBasicInformationScreen()}
        onContinueButtonPress={() =>
          void setRootWithPropsAndUpdateNavigationService(FULL_LOADING_ENROLLMENT_DATA_ROOT)
        }
      />
    </ScrollingColumn>
  )
}
EnrollmentStatus.options = { topBar: { visible: false } }

export default EnrollmentStatus
