import { type ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  content: { flexShrink: 1 },
})

/** An icon and a text beside it, centred as a whole. */
export const IconRow = ({ icon, children }: { icon: ReactNode; children: ReactNode }) => (
  <View style={styles.row}>
    {icon}
    <View style={styles.content}>{children}</View>
  </View>
)
