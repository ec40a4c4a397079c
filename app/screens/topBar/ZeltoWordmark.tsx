import { LOGO_SVGS } from '@zelto/theme/iconMaps'
import { messages } from '@zelto/translations/messages'
import { intlFormatMessage } from '@zelto/utils/messages'
import { StyleSheet, View } from 'react-native'

const styles = StyleSheet.create({ title: { alignItems: 'center', marginBottom: 9 } })

const Wordmark = LOGO_SVGS['zelto-wordmark']

/** The title of a top bar: the brand's name as a drawing. */
const ZeltoWordmark = () => (
  <View accessible role="img" aria-label={intlFormatMessage(messages.zelto)} style={styles.title}>
    <Wordmark height={27} />
  </View>
)

export default ZeltoWordmark
