/*
 * Wraps the history in a full-size screen with the theme's background, reports the screen to the
 * tracking and hands each `pageSwitch` on to the container, which decides whether to turn the
 * page.
 */
import { type ScreenProps } from '@zelto/platform/navigation'
import { Theme } from '@zelto/theme/theme'
import { tID } from '@zelto/utils/testId'
import { StyleSheet, View } from 'react-native'
import { useMainScreen } from '../../navigation/screenTracking'
import { HistoryContainer, type HistoryPageSwitch } from './HistoryContainer'

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: Theme.backgroundColor } })

/** Everything that a patient has logged and measured so far. */
const HistoryScreen = ({ componentId, pageSwitch }: ScreenProps & { pageSwitch?: HistoryPageSwitch }) => {
  useMainScreen(componentId)
  return (
    <View testID={tID('history-container')} style={styles.screen}>
      <HistoryContainer pageSwitch={pageSwitch} />
    </View>
  )
}
// `HistoryContainer` renders its own heading above the tabs.
HistoryScreen.options = { topBar: { visible: false } }

export default HistoryScreen
