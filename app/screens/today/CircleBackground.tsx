import { Colors } from '@zelto/theme/colors'
import { useContext } from 'react'
import { StyleSheet, useWindowDimensions, View } from 'react-native'
import { ScreenWidthContext } from '../../components/layout/ScreenWidth'

const SIZE = 1200
/** How far the circle may extend beyond the right edge of the content column. Further out, it ends above the page. */
const MAX_OVERHANG = 160

const styles = StyleSheet.create({
  clip: {
    position: 'absolute',
    // Positioned from the middle of the page, whose width varies.
    left: '50%',
    marginLeft: -645,
    height: SIZE,
    overflow: 'hidden',
    zIndex: -1,
  },
  circle: { width: SIZE, height: SIZE, borderRadius: SIZE / 2, backgroundColor: Colors.oxygenBlue100 },
})

/** A large, light blue circle, whose lower edge is visible as an arc behind the top of a page, `depth` points below it. */
export const CircleBackground = ({ depth = 110 }: { depth?: number }) => {
  const spaceBesideColumn = (useWindowDimensions().width - useContext(ScreenWidthContext)) / 2
  // Beyond the edge of the window, the circle would make the page scroll sideways in a browser.
  const overhang = Math.max(0, Math.min(MAX_OVERHANG, spaceBesideColumn))
  return (
    <View pointerEvents="none" style={[styles.clip, { top: depth - SIZE, right: -overhang }]}>
      <View style={styles.circle} />
    </View>
  )
}
