import { EnrollmentStatusScreen } from '@zelto/experiences/enrollmentStatus/EnrollmentStatusScreen'
import { type ScreenProps } from '@zelto/platform/navigation'
import { ScrollingColumn } from '../../../components/layout/ScrollingColumn'
import { replaceEnrollmentStatusWithBasicInformationScreen } from '../../../navigation/enrollmentStack'
import { FULL_LOADING_ENROLLMENT_DATA_ROOT } from '../../../navigation/layouts'
import { useMainScreen } from '../../../navigation/screenTracking'
import { setRootWithPropsAndUpdateNavigationService } from '../../../navigation/setRoot'
import { useEnrollmentContext } from '../EnrollmentContext'
import { statusPageProps } from './statusPageProps'

const EnrollmentStatus = ({ componentId }: ScreenProps) => {
  useMainScreen(componentId)
  return (
    <ScrollingColumn>
      <EnrollmentStatusScreen
        {...statusPageProps(useEnrollmentContext())}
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
