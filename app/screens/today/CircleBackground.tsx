import { Colors } from '@zelto/theme/colors'
import { useContext } from 'react'
import { StyleSheet, useWindowDimensions, View } from 'react-native'
import { ScreenWidthContext } from '../../components/layout/ScreenWidth'

const SIZE = 1200
/** How far the circle may extend beyond the right edge of the content column. */
const MAX_OVERHANG = 48

const styles = StyleSheet.create({
  clip: {
    position: 'absolute',
    top: -1090,
    // Positioned from the middle of the page, whose width varies.
    left: '50%',
    marginLeft: -645,
    height: SIZE,
    overflow: 'hidden',
    zIndex: -1,
  },
  circle: { width: SIZE, height: SIZE, borderRadius: SIZE / 2, backgroundColor: Colors.oxygenBlue100 },
})

/** A large, light blue circle, whose lower edge is visible as an arc behind the top of a page. */
export const CircleBackground = () => {
  const spaceBesideColumn = (useWindowDimensions().width - useContext(ScreenWidthContext)) / 2
  // Beyond the edge of the window, the circle would make the page scroll sideways in a browser.
  const overhang = Math.max(0, Math.min(MAX_OVERHANG, spaceBesideColumn))
  return (
    <View pointerEvents="none" style={[styles.clip, { right: -overhang }]}>
      <View style={styles.circle} />
    </View>
  )
}
