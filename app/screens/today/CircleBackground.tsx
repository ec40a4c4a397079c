import { Colors } from '@zelto/theme/colors'
import { StyleSheet, View } from 'react-native'

const SIZE = 1200

const styles = StyleSheet.create({
  // Ends where its parent does, or the page could be scrolled sideways in a browser.
  clip: {
    position: 'absolute',
    top: -1090,
    // From the middle, so that it also lies behind the top of a wide page.
    left: '50%',
    marginLeft: -645,
    right: 0,
    height: SIZE,
    overflow: 'hidden',
    zIndex: -1,
  },
  circle: { width: SIZE, height: SIZE, borderRadius: SIZE / 2, backgroundColor: Colors.oxygenBlue100 },
})

/** The light arc behind the top of a page. */
export const CircleBackground = () => (
  <View pointerEvents="none" style={styles.clip}>
    <View style={styles.circle} />
  </View>
)
