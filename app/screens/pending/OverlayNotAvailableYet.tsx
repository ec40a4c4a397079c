/*
 * Fills an overlay with `PendingNotice` on a white background and gives it the action that closes
 * it. Overlays are closed with `dismissOverlay`, not with the `dismissModal` that
 * `NotAvailableYet` uses.
 */
import { dismissOverlay, type Options, type ScreenProps } from '@zelto/platform/navigation'
import { Colors } from '@zelto/theme/colors'
import { StyleSheet, View } from 'react-native'
import { useOverlayScreen } from '../../navigation/screenTracking'
import { PendingNotice } from './PendingNotice'

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: Colors.white } })

/** The placeholder for an overlay that isn't built yet. */
const OverlayNotAvailableYet = ({ componentId }: ScreenProps) => {
  useOverlayScreen(componentId)
  return (
    <View style={styles.screen}>
      <PendingNotice onClose={() => void dismissOverlay(componentId)} />
    </View>
  )
}
// `satisfies` checks the options against the type but keeps their exact shape.
OverlayNotAvailableYet.options = { overlay: { interceptTouches: true } } satisfies Options

export default OverlayNotAvailableYet
