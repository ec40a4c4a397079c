/*
 * Centres two messages on a sheet that absolute positioning stretches over its parent, so it takes
 * up no room in the layout.
 */
import { AppText } from '@zelto/theme/AppText'
import { Sizes } from '@zelto/theme/sizes'
import { Space } from '@zelto/theme/space'
import { messages } from '@zelto/translations/messages'
import { StyleSheet, View } from 'react-native'

/**
 * At 70 % white, whatever lies beneath still shows faintly. The bottom padding lifts the texts
 * above the middle.
 */
const styles = StyleSheet.create({
  cover: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    gap: Space[3],
    paddingHorizontal: 3 * Sizes.GUTTER_SIZE,
    paddingBottom: Space[7],
    backgroundColor: 'rgba(255, 255, 255, 0.7)',
  },
})

/** Covers a graph without points, and says how to fill it. */
export const NoGraphData = () => (
  <View style={styles.cover}>
    <AppText bold size={5} alignment="center" color="calciumBlue900" message={messages.noGraphData} />
    <AppText size={4} alignment="center" color="calciumBlue700" message={messages.noGraphDataHint} />
  </View>
)
