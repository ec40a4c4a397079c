import { type ScreenProps, useIsVisible } from '@zelto/platform/navigation'
import { Theme } from '@zelto/theme/theme'
import { messages } from '@zelto/translations/messages'
import { tID } from '@zelto/utils/testId'
import { StyleSheet, View } from 'react-native'
import { useMainScreen } from '../../../navigation/screenTracking'
import CoachingChat from '../../coaching/chat/CoachingChat'

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: Theme.backgroundColor } })

/** Where an applicant writes to the enrollment advisor. */
const EnrollmentCoachingScreen = ({ componentId }: ScreenProps) => {
  useMainScreen(componentId)
  return (
    <View testID={tID('coaching-container')} style={styles.screen}>
      <CoachingChat isVisible={useIsVisible()} />
    </View>
  )
}
EnrollmentCoachingScreen.options = { topBar: { visible: true, title: { text: messages.messaging } } }

export default EnrollmentCoachingScreen
