import { AppText } from '@zelto/theme/AppText'
import { messages } from '@zelto/translations/messages'
import { StyleSheet, View } from 'react-native'

const styles = StyleSheet.create({ line: { lineHeight: 25 } })

/** The text that says what a new password has to contain. */
export const PasswordRules = () => (
  <View>
    <AppText bold message={messages.passwordRulesTitle} style={styles.line} />
    <AppText message={messages.passwordRules} style={styles.line} />
  </View>
)
