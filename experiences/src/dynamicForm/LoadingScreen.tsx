import { Spinner } from '@zelto/components/progress/Spinner'
import { StyleSheet, View } from 'react-native'

const styles = StyleSheet.create({ screen: { flex: 1, alignItems: 'center', justifyContent: 'center' } })

/** Stands in place of a form until that is loaded. */
export const LoadingScreen = () => (
  <View style={styles.screen}>
    <Spinner size="large" />
  </View>
)
