import { EnrollmentStatusScreen } from '@zelto/experiences/enrollmentStatus/EnrollmentStatusScreen'
import { type ScreenProps } from '@zelto/platform/navigation'
import { Colors } from '@zelto/theme/colors'
import { Space } from '@zelto/theme/space'
import { ScrollView, StyleSheet } from 'react-native'
import { ContentColumn } from '../../../components/layout/ContentColumn'
import { replaceEnrollmentStatusWithBasicInformationScreen } from '../../../navigation/enrollmentStack'
import { FULL_LOADING_ENROLLMENT_DATA_ROOT } from '../../../navigation/layouts'
import { useMainScreen } from '../../../navigation/screenTracking'
import { setRootWithPropsAndUpdateNavigationService } from '../../../navigation/setRoot'
import { useEnrollmentContext } from '../EnrollmentContext'
import { statusPageProps } from './statusPageProps'

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
  content: { paddingVertical: Space[7] },
})

const EnrollmentStatus = ({ componentId }: ScreenProps) => {
  useMainScreen(componentId)
  return (
    <ScrollView style={styles.page}>
      <ContentColumn fills={false} style={styles.content}>
        <EnrollmentStatusScreen
          {...statusPageProps(useEnrollmentContext())}
          onInfoCalloutButtonPress={() => void replaceEnrollmentStatusWithBasicInformationScreen()}
          onContinueButtonPress={() =>
            void setRootWithPropsAndUpdateNavigationService(FULL_LOADING_ENROLLMENT_DATA_ROOT)
          }
        />
      </ContentColumn>
    </ScrollView>
  )
}
EnrollmentStatus.options = { topBar: { visible: false } }

export default EnrollmentStatus
