import { LOGO_SVGS } from '@zelto/theme/iconMaps'
import { messages } from '@zelto/translations/messages'
import { intlFormatMessage } from '@zelto/utils/messages'
import { StyleSheet, View } from 'react-native'

const styles = StyleSheet.create({
  // The menu button at the left of the bar is so much wider than the margin at its right.
  title: { alignItems: 'center', marginRight: 24, marginBottom: 9 },
})

const Wordmark = LOGO_SVGS['zelto-wordmark']

/** The title of a top bar: the brand's name as a drawing. */
const ZeltoWordmark = () => (
  <View accessible role="img" aria-label={intlFormatMessage(messages.zelto)} style={styles.title}>
    <Wordmark height={27} />
  </View>
)

export default ZeltoWordmark
