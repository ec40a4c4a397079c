import { StyleSheet, View } from 'react-native'

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', gap: 16, marginBottom: 24 },
  dot: { width: 16, height: 16, borderRadius: 8, backgroundColor: '#EBEBEB' },
  currentDot: { backgroundColor: '#70757B' },
})

/** A dot for each page of a form, with that of the current page in dark. */
export const PageDots = ({ count, current }: { count: number; current: number }) => (
  <View aria-hidden style={styles.row}>
    {Array.from({ length: count }, (_, index) => (
      <View key={index} style={[styles.dot, index === current && styles.currentDot]} />
    ))}
  </View>
)
