/*
 * Gives the applicant's Today a full-height frame and its navigation options: a top bar with the
 * wordmark and no left side menu. Loading and refreshing are left to `EnrollmentToday`; this
 * component only connects the screen, by its `componentId`, to the hooks for tracking and the
 * menu.
 */
import { hideKeyboard } from '@zelto/platform/keyboard'
import { type ScreenProps, useAppeared } from '@zelto/platform/navigation'
import { Colors } from '@zelto/theme/colors'
import { tID } from '@zelto/utils/testId'
import { StyleSheet, View } from 'react-native'
import { ZELTO_WORDMARK } from '../../../navigation/screenIds'
import { useMainScreen } from '../../../navigation/screenTracking'
import { useMoreMenu } from '../../menu/moreMenu'
import { EnrollmentToday } from './EnrollmentToday'

const styles = StyleSheet.create({ screen: { flex: 1 } })

/** The first tab of applicants. */
const EnrollmentTodayScreen = ({ componentId }: ScreenProps) => {
  useMainScreen(componentId)
  useMoreMenu(componentId)
  // Runs whenever the screen appears, not just on mounting, because a keyboard may still be open
  // from another screen.
  useAppeared(hideKeyboard)
  return (
    <View testID={tID('enrollment-today-container')} style={styles.screen}>
      <EnrollmentToday />
    </View>
  )
}
EnrollmentTodayScreen.options = {
  topBar: {
    visible: true,
    // That of the circle behind the greeting.
    background: Colors.oxygenBlue100,
    title: { component: { name: ZELTO_WORDMARK } },
  },
  sideMenu: { left: { visible: false } },
}

export default EnrollmentTodayScreen
