import { StyleSheet, View } from 'react-native'
import { DropdownAlerts } from './DropdownAlerts'

/** The overlay above all screens that shows the alerts. Touches beside the banner reach the screen below. */
const BannerOverlayComponent = () => (
  <View pointerEvents="box-none" style={StyleSheet.absoluteFill}>
    <DropdownAlerts />
  </View>
)
BannerOverlayComponent.options = {
  layout: { background: 'transparent' },
  overlay: { interceptTouches: false },
}

export default BannerOverlayComponent
