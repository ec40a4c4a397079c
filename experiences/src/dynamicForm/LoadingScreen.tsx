import { Spinner } from '@zelto/components/progress/Spinner'
import { StyleSheet, View } from 'react-native'

const styles = StyleSheet.create({ screen: { flex: 1, alignItems: 'center', justifyContent: 'center' } })

/** A spinner that is shown while a form is loading. */
export const LoadingScreen = () => (
  <View style={styles.screen}>
    <Spinner size="large" />
  </View>
)
