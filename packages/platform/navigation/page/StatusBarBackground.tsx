import { Platform, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from '../../safeArea'

const styles = StyleSheet.create({ area: { position: 'absolute', top: 0, left: 0, right: 0 } })

/**
 * The background of the status bar on Android, for pages without a top bar: there, a page also extends below the status bar.
 */
export const StatusBarBackground = ({ color }: { color: string | undefined }) => {
  const { top: height } = useSafeAreaInsets()
  if (Platform.OS !== 'android') return null
  return <View style={[styles.area, { height, backgroundColor: color }]} />
}
