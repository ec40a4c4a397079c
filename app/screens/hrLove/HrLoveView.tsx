import { Space } from '@zelto/theme/space'
import { ScrollView, StyleSheet, View } from 'react-native'
import { HrLoveContent } from './HrLoveContent'
import { HrLoveStickyCta } from './HrLoveStickyCta'

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { paddingBottom: Space[6] },
})

/** Asks patients whose employer pays for the programme to thank those who have arranged it. */
export const HrLoveView = () => (
  <View style={styles.page}>
    {/* With `tabIndex` the keyboard can scroll it. */}
    <ScrollView tabIndex={0} contentContainerStyle={styles.content}>
      <HrLoveContent />
    </ScrollView>
    <HrLoveStickyCta />
  </View>
)
