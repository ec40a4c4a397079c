/*
 * Makes the content of Today a screen of the navigator. The component passes its `componentId` to
 * the hooks for tracking, the menu and the assistant button, and keeps no state of its own. The
 * top bar is described in `options`, outside the render.
 */
import { hideKeyboard } from '@zelto/platform/keyboard'
import { type ScreenProps, useAppeared } from '@zelto/platform/navigation'
import { Colors } from '@zelto/theme/colors'
import { tID } from '@zelto/utils/testId'
import { StyleSheet, View } from 'react-native'
import { TODAY_TAB, ZELTO_WORDMARK } from '../../navigation/screenIds'
import { useMainScreen } from '../../navigation/screenTracking'
import { useAssistantButton } from '../assistant/useAssistantButton'
import { useMoreMenu } from '../menu/moreMenu'
import { Today } from './Today'

/**
 * The page inside fills its parent with `flex: 1`, so this view needs a height of its own.
 */
const styles = StyleSheet.create({ screen: { flex: 1 } })

/** A patient's home screen, with its top bar. Applicants have another one (`EnrollmentTodayScreen`). */
const TodayScreen = ({ componentId }: ScreenProps) => {
  useMainScreen(componentId)
  useMoreMenu(componentId)
  // Runs on appearing, so a keyboard left open elsewhere doesn't cover the page.
  useAppeared(hideKeyboard)
  useAssistantButton(componentId, TODAY_TAB)
  return (
    <View testID={tID('today-container')} style={styles.screen}>
      <Today />
    </View>
  )
}
TodayScreen.options = {
  topBar: {
    visible: true,
    // That of the circle behind the greeting.
    background: Colors.oxygenBlue100,
    title: { component: { name: ZELTO_WORDMARK } },
  },
  sideMenu: { left: { visible: false } },
}

export default TodayScreen
