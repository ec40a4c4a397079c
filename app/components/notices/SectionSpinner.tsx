import { CenteredActivityIndicator } from '@zelto/theme/CenteredActivityIndicator'
import { StyleSheet, View } from 'react-native'

const styles = StyleSheet.create({ loading: { minHeight: 60 } })

/** Stands in a section while what it shows is loading. */
export const SectionSpinner = () => (
  <View style={styles.loading}>
    <CenteredActivityIndicator size="large" />
  </View>
)
