/*
 * Shows a bordered white box with its own component id at the bottom of a transparent screen;
 * touches outside the box go through to whatever is underneath.
 */
import type { ScreenProps } from '@zelto/platform/navigation'
import { StyleSheet, Text, View } from 'react-native'

const styles = StyleSheet.create({
  space: { flex: 1, justifyContent: 'flex-end', padding: 20, paddingBottom: 80 },
  note: { padding: 20, borderWidth: 1, borderRadius: 8, backgroundColor: 'white' },
})

/** Draws a little and leaves the rest to what lies below. */
export const TrialNote = ({ componentId }: ScreenProps) => (
  <View style={styles.space} pointerEvents="box-none">
    <View style={styles.note}>
      <Text>{componentId}</Text>
    </View>
  </View>
)
TrialNote.options = { layout: { background: 'transparent' } }
