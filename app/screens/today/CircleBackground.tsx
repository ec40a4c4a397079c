import { Colors } from '@zelto/theme/colors'
import { useContext } from 'react'
import { StyleSheet, useWindowDimensions, View } from 'react-native'
import { ScreenWidthContext } from '../../components/layout/ScreenWidth'

const SIZE = 1200
/** How far the arc reaches over the right edge of a column. */
const BEYOND = 48

const styles = StyleSheet.create({
  clip: {
    position: 'absolute',
    top: -1090,
    // From the middle, so that it also lies behind the top of a wide page.
    left: '50%',
    marginLeft: -645,
    height: SIZE,
    overflow: 'hidden',
    zIndex: -1,
  },
  circle: { width: SIZE, height: SIZE, borderRadius: SIZE / 2, backgroundColor: Colors.oxygenBlue100 },
})

/** The light arc behind the top of a page's column. */
export const CircleBackground = () => {
  const besideColumn = (useWindowDimensions().width - useContext(ScreenWidthContext)) / 2
  // It ends within the window, or the page could be scrolled sideways in a browser.
  const right = -Math.max(0, Math.min(BEYOND, besideColumn))
  return (
    <View pointerEvents="none" style={[styles.clip, { right }]}>
      <View style={styles.circle} />
    </View>
  )
}
