import { StyleSheet, View } from 'react-native'
import { DropdownAlerts } from './DropdownAlerts'

/** Lies above every screen and lets touches through where no banner is. */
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
